/*
 * Fills in one batter's counters and derives his rates from them through RecordCalc, so that
 * nothing derived is stored and a changed counter shows at once.
 */
#include "match/simulation/records/BatterRecord.h"

#include "match/simulation/records/RecordCalc.h"

using enum BatterRecord::Type;

void BatterRecord::SetRecord(Type type, int value) {
  // Zero is ignored as well: after a 3, setting 0 leaves the 3, so a counter can't be cleared
  // here.
  if (value > 0) At(record, type) = value;
}

int BatterRecord::AB() const {
  return RecordCalc::AB(GetRecord(Bat), GetRecord(SacrificeHit), GetRecord(Balls), GetRecord(BallD));
}

int BatterRecord::HIT() const {
  return RecordCalc::HIT(GetRecord(Hit1), GetRecord(Hit2), GetRecord(Hit3), GetRecord(Homerun));
}

uint16_t BatterRecord::BSD() const { return RecordCalc::BSD(GetRecord(Balls), GetRecord(BallD)); }

float BatterRecord::AVG() const { return RecordCalc::AVG(HIT(), AB()); }

float BatterRecord::OBP() const {
  return RecordCalc::OBP(HIT(), AB(), GetRecord(Balls), GetRecord(BallD), GetRecord(SacrificeHit));
}

float BatterRecord::SLG() const {
  return RecordCalc::SLG(HIT(), AB(), GetRecord(Hit2), GetRecord(Hit3), GetRecord(Homerun));
}
