#pragma once

#include "match/simulation/records/CountedRecord.h"

/// The pitching counters of one card, for a game, a season or a career.
class PitcherRecord : public CountedRecord {
 public:
  NESTED_ENUM(Type, int, Game, Outs, Win, Lose, Save, OpponentBat, SacrificeHit, PHit, PHomerun, PRuns, PStrikeOut,
              Balls, BallD, QS, CG, SHO, Hold, PError, RecordMax)

  using CountedRecord::CountedRecord;
  RecordType recordType() const override { return RecordType::Pitcher; }

  int GetRecord(Type type) const { return At(record, type); }
  /// A negative value is ignored.
  void SetRecord(Type type, int value);

  float Inning() const;
  std::string InningString() const;
  uint16_t BSD() const;
  float ERA() const;
  float OBA() const;
  float WHIP() const;

  std::array<int, ToInt(Type::RecordMax)> record{};
};
