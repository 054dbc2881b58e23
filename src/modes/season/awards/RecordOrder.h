#pragma once

#include "league/UnitEnum.h"

class BatterRecord;
class PitcherRecord;

/// How the leader boards compare players, and whom they list.
namespace Season {

// These return less than 0 if the left player is the better one; 0 also if there is no leader board of that type.
int CompareRecords(UnitEnum::PlayerRecord type, const BatterRecord& left, const BatterRecord& right);
int CompareRecords(UnitEnum::PlayerRecord type, const PitcherRecord& left, const PitcherRecord& right);

// True if the player has done anything that this leader board could rank.
bool IsValidRecord(UnitEnum::PlayerRecord type, const BatterRecord& record);
bool IsValidRecord(UnitEnum::PlayerRecord type, const PitcherRecord& record);

}  // namespace Season
