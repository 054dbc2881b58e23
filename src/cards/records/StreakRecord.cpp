/*
 * Extends streaks and copies streak records, on request with the running streaks in place of the
 * longest.
 */
#include "cards/records/StreakRecord.h"

bool StreakRecord::Value::Renew(int value) {
  // Leaves the running streak as it is; ending it takes a call of Break.
  if (value < 1) return false;
  // Raised before the comparison, so a record streak counts at once: 4 running, 4 longest become 5
  // and 5.
  maximum = std::max(maximum, ++ongoing);
  return true;
}

StreakRecord::StreakRecord(int uID, int playerID, int teamID, uint8_t enchant, bool isMyPlayer, std::string playerName,
                           uint8_t rank, uint8_t playStyle, bool isAwakening)
    : IRecord(uID, playerID, teamID, isMyPlayer, isAwakening), playerName(std::move(playerName)) {
  this->enchant = enchant;
  this->rank = rank;
  this->playStyle = playStyle;
}

void StreakRecord::CopyTo(StreakRecord& target, bool isLastValue) const {
  target = *this;
  if (!isLastValue) return;
  // Changes the copy only; this record keeps its longest streaks.
  for (Value& streak : target.record) streak.maximum = streak.ongoing;
}

Ptr<StreakRecord> StreakRecord::Clone(bool isLastValue) const {
  auto copy = MakePtr<StreakRecord>(*this);
  CopyTo(*copy, isLastValue);
  return copy;
}
