#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "ui/controls/UnitEnum.h"

class BatterRecord;
class PitcherRecord;
enum class PlayerPosition : int;

namespace Season::Utility {

// What qualifies a player, for each game of his club.
constexpr float regulationsBats = 3.1f, regulationsOuts = 3.0f;
bool IsRegulationsBats(const BatterRecord& record, int gameCount);
bool IsRegulationsInning(const PitcherRecord& record, int gameCount);

/// Of a golden glove.
PlayerPosition GetAwardPosition(PlayerAwardType type);
/// Who competes for any other award.
GroupKey GetAwardGroup(PlayerAwardType type);
std::string GetStringPlayerAwardTitle(PlayerAwardType type);

}  // namespace Season::Utility
