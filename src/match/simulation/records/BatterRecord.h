#pragma once

#include "match/simulation/records/CountedRecord.h"

/// The batting and fielding counters of one card, for a game, a season or a career.
class BatterRecord : public CountedRecord {
 public:
  NESTED_ENUM(Type, int, Game, Bat, SacrificeHit, Hit1, Hit2, Hit3, Homerun, RBI, Runs, StrikeOut, Balls, BallD,
              StealTry, StealSuccess, BError, RecordMax)

  using CountedRecord::CountedRecord;
  RecordType recordType() const override { return RecordType::Batter; }

  int GetRecord(Type type) const { return At(record, type); }
  /// Only a positive value replaces the counter.
  void SetRecord(Type type, int value);

  int AB() const;
  int HIT() const;
  uint16_t BSD() const;
  float AVG() const;
  float OBP() const;
  float SLG() const;
  float OPS() const { return OBP() + SLG(); }

  std::array<int, ToInt(Type::RecordMax)> record{};
};
