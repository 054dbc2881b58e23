#pragma once

#include "engine/base/Date.h"

class PlayerMaterial;
struct PlayerMaterialData;
struct TrophyMaterial;

/// What the crafting of cards and of badges have in common.
namespace Production {

/// In days, hours and minutes; never less than one minute.
std::string TimeText(TimeSpan left);
int CashToFinish(TimeSpan timeLeft);

/// The recipe's trophies, each replaced by the easiest one held that may stand in for it.
std::vector<TrophyMaterial> OfferTrophies(std::span<const TrophyMaterial> asked);
/// How many of the entries the user can pay; those that draw on the same stack add up.
int CountHeld(std::span<const TrophyMaterial> offered);
bool HoldsTrophies(std::span<const TrophyMaterial> offered);
/// Whether one of the offered trophies was harder to win than the recipe asks.
bool SpendsHarderTrophy(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered);

/// The slots of a recipe, with nothing in them.
std::vector<PlayerMaterial> EmptySlots(std::span<const PlayerMaterialData> recipe);
/// The slots that ask for a card, and those that have one.
int CountSlots(std::span<const PlayerMaterial> slots);
int CountFilled(std::span<const PlayerMaterial> slots);
/// Whether the user has the very card that some open slot names.
bool HasNamedCard(std::span<const PlayerMaterial> slots);

}  // namespace Production
