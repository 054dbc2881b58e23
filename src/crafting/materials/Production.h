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

/// The recipe's trophies. If a harder trophy of the same kind can stand in for one, the easiest that the user has takes
/// its place.
std::vector<TrophyMaterial> OfferTrophies(std::span<const TrophyMaterial> asked);
/// For how many of the entries the user has enough trophies. Entries that need the same trophy are added up.
int CountHeld(std::span<const TrophyMaterial> offered);
bool HoldsTrophies(std::span<const TrophyMaterial> offered);
/// Whether one of the offered trophies was harder to win than the one that the recipe needs.
bool SpendsHarderTrophy(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered);

/// The slots of a recipe, all of them empty.
std::vector<PlayerMaterial> EmptySlots(std::span<const PlayerMaterialData> recipe);
/// How many slots need a card, and how many have one.
int CountSlots(std::span<const PlayerMaterial> slots);
int CountFilled(std::span<const PlayerMaterial> slots);
/// Whether the user has the card that one of the open slots asks for by name.
bool HasNamedCard(std::span<const PlayerMaterial> slots);

}  // namespace Production
