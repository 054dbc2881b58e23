#pragma once

#include "engine/base/Date.h"

class PlayerMaterial;
struct PlayerMaterialData;
struct TrophyMaterial;

/// What the crafting of cards and the making of badges have in common.
namespace Production {

/// The time in days, hours and minutes; at least one minute.
std::string TimeText(TimeSpan left);
int CashToFinish(TimeSpan timeLeft);

/// For each trophy that the recipe asks for, the one that the user would spend: of their trophies of the same kind that
/// were at least as hard to win, the easiest. If they have none, it is the one asked for.
std::vector<TrophyMaterial> OfferTrophies(std::span<const TrophyMaterial> asked);
/// The number of entries for which the user has enough trophies. None of their trophies counts for two entries.
int CountHeld(std::span<const TrophyMaterial> offered);
bool HoldsTrophies(std::span<const TrophyMaterial> offered);
/// Whether one of the offered trophies was harder to win than the one that the recipe needs.
bool SpendsHarderTrophy(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered);

/// The slots of a recipe, all of them empty.
std::vector<PlayerMaterial> EmptySlots(std::span<const PlayerMaterialData> recipe);
/// How many slots need a card, and how many have one.
int CountSlots(std::span<const PlayerMaterial> slots);
int CountFilled(std::span<const PlayerMaterial> slots);
/// Whether a slot that asks for a certain player is still empty although the user has his card.
bool HasNamedCard(std::span<const PlayerMaterial> slots);

}  // namespace Production
