#pragma once

#include "match/simulation/records/IRecord.h"

class PlayerBase;

GAME_ENUM(PlayerBaseRecord, int, AB, AVG, HIT, RBI, HOMERUN, SB, Balls, Runs, OBP, SLG, ERA, OUT, WIN, LOSE, SAVE, SO,
          HOLD, P_Balls, WHIP, Max)

/// The real season of a card's player; it stands in where the card has played no season of its own.
class RealRecord : public IRecord {
 public:
  explicit RealRecord(const PlayerBase& card);
  RecordType recordType() const override { return RecordType::Real; }

  float GetRecord(PlayerBaseRecord type) const { return At(record, type); }
  /// Only a positive value is stored.
  void SetRecord(PlayerBaseRecord type, float value);

  bool isPitcher() const;
  float Inning() const { return GetRecord(PlayerBaseRecord::OUT); }
  std::string InningString() const;

  uint8_t position = 0;
  int year = 0;
  std::array<float, ToInt(PlayerBaseRecord::Max)> record{};
};
