#pragma once

#include "engine/base/Date.h"

struct TrophyMaterial;

/// What the crafting of cards and of badges have in common.
namespace Production {

/// In days, hours and minutes; never less than one minute.
std::string TimeText(TimeSpan left);
int CashToFinish(TimeSpan timeLeft);

/// The recipe's trophies, each replaced by the easiest one held that may stand in for it.
std::vector<TrophyMaterial> OfferTrophies(std::span<const TrophyMaterial> asked);
/// Entries that draw on the same stack add up.
bool HoldsTrophies(std::span<const TrophyMaterial> offered);
/// Whether one of the offered trophies was harder to win than the recipe asks.
bool SpendsHarderTrophy(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered);

}  // namespace Production
