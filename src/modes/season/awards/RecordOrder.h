#pragma once

#include "ui/controls/UnitEnum.h"

class BatterRecord;
class PitcherRecord;

/// The rules of the leader boards.
namespace Season {

// The better first; a kind of record without an order finds all equal.
int CompareRecords(UnitEnum::PlayerRecord type, const BatterRecord& left, const BatterRecord& right);
int CompareRecords(UnitEnum::PlayerRecord type, const PitcherRecord& left, const PitcherRecord& right);

// Whether he has done anything that this board could rank.
bool IsValidRecord(UnitEnum::PlayerRecord type, const BatterRecord& record);
bool IsValidRecord(UnitEnum::PlayerRecord type, const PitcherRecord& record);

}  // namespace Season
