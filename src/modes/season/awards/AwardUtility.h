#pragma once

#include "league/UnitEnum.h"
#include "modes/season/awards/AwardTypes.h"

class BatterRecord;
class PitcherRecord;
enum class PlayerPosition : int;

namespace Season::Utility {

// To qualify, a player needs this many plate appearances or outs for each game that his club has played.
constexpr float regulationsBats = 3.1f, regulationsOuts = 3.0f;
bool IsRegulationsBats(const BatterRecord& record, int gameCount);
bool IsRegulationsInning(const PitcherRecord& record, int gameCount);

/// The position of a golden glove; `None` for any other award.
PlayerPosition GetAwardPosition(PlayerAwardType type);
/// The players who compete for an award other than a golden glove.
GroupKey GetAwardGroup(PlayerAwardType type);
std::string GetStringPlayerAwardTitle(PlayerAwardType type);

}  // namespace Season::Utility
