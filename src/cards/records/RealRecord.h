#pragma once

#include "cards/records/IRecord.h"

class PlayerBase;

GAME_ENUM(PlayerBaseRecord, int, AB, AVG, HIT, RBI, HOMERUN, SB, Balls, Runs, OBP, SLG, ERA, OUT, WIN, LOSE, SAVE, SO,
          HOLD, P_Balls, WHIP, Max)

/// The statistics of the real season for which a card was made. Modes that keep no season statistics show these
/// instead.
class RealRecord : public IRecord {
 public:
  RealRecord(int uID, int playerID, int teamID, bool isMyPlayer, bool isAwakening)
      : IRecord(uID, playerID, teamID, isMyPlayer, isAwakening) {}
  explicit RealRecord(const PlayerBase& card);
  RecordType recordType() const override { return RecordType::Real; }

  float GetRecord(PlayerBaseRecord type) const { return At(record, type); }
  /// Only a positive value is stored.
  void SetRecord(PlayerBaseRecord type, float value);
  /// Returns 0 if there is no column with this index.
  float operator[](int index) const { return AtOrEmpty(record, index); }
  void Reset() { record = {}; }
  void SetBaseInfo(uint8_t newEnchant, uint8_t newRank, uint8_t newPlayStyle, uint8_t newPosition, int newYear);
  void SetGamePlay(int newOrder) { order = newOrder; }
  void CopyTo(RealRecord& target) const { target = *this; }
  Ptr<RealRecord> Clone() const { return MakePtr<RealRecord>(*this); }

  bool isGamePlay() const { return order != 0; }
  bool isPitcher() const;
  float Inning() const { return GetRecord(PlayerBaseRecord::OUT); }
  std::string InningString() const;

  uint8_t position = 0, order = 0;
  int year = 0;
  std::array<float, ToInt(PlayerBaseRecord::Max)> record{};
};
