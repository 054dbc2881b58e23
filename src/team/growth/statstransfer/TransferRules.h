#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;

/// Calculates which stats one card (the resource) can pass on to another (the target). The server uses the same rules.
namespace TransferRules {

/// The stat's base value with what has been transferred into it; no other growth counts.
int CompareValue(const PlayerBase& card, PlayerAddStat stat);
/// What the target would gain; 0 if the resource is no better, or if one is a pitcher and the other a batter.
int Gain(const PlayerBase& target, const PlayerBase& resource, PlayerAddStat stat);
/// The stats of the target that would rise. Only the stats of its role count, a pitcher's or a batter's.
std::vector<PlayerAddStat> GainingStats(const PlayerBase& target, const PlayerBase& resource);

}  // namespace TransferRules
