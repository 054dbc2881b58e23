/*
 * Stores a pitcher's counters and works out his rates on demand through RecordCalc, with Outs as
 * the one measure of innings pitched.
 */
#include "match/simulation/records/PitcherRecord.h"

#include "match/simulation/records/RecordCalc.h"

using enum PitcherRecord::Type;

void PitcherRecord::SetRecord(Type type, int value) {
  // Zero is stored here, unlike in BatterRecord, so a counter can go back from 2 to 0.
  if (value >= 0) At(record, type) = value;
}

float PitcherRecord::Inning() const { return RecordCalc::Inning(GetRecord(Outs)); }

std::string PitcherRecord::InningString() const { return RecordCalc::InningString(GetRecord(Outs)); }

uint16_t PitcherRecord::BSD() const { return RecordCalc::BSD(GetRecord(Balls), GetRecord(BallD)); }

float PitcherRecord::ERA() const { return RecordCalc::ERA(GetRecord(PRuns), GetRecord(Outs)); }

float PitcherRecord::OBA() const { return RecordCalc::OBA(GetRecord(PHit), GetRecord(OpponentBat)); }

float PitcherRecord::WHIP() const { return RecordCalc::WHIP(GetRecord(Balls), GetRecord(PHit), Inning()); }
