#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;

/// What one card can pass on to another, as the tab and the server reckon it.
namespace TransferRules {

/// The base value with what has been transferred into it; no other growth counts.
int CompareValue(const PlayerBase& card, PlayerAddStat stat);
/// 0 where the resource is no better, and between a pitcher and a batter.
int Gain(const PlayerBase& target, const PlayerBase& resource, PlayerAddStat stat);
/// Those of the target's role with a gain.
std::vector<PlayerAddStat> GainingStats(const PlayerBase& target, const PlayerBase& resource);

}  // namespace TransferRules
