#pragma once

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/records/RealRecord.h"

/// One player's statistics in the current game and in the season, added together whenever they are asked for.
class TotalRecord : public IRecord {
 public:
  struct RecordSet {
    Ptr<IRecord> gameRecord, seasonRecord;
  };

  TotalRecord(int uID, int playerID, int teamID, bool isMyPlayer, bool isAwakening)
      : IRecord(uID, playerID, teamID, isMyPlayer, isAwakening) {}
  RecordType recordType() const override { return RecordType::Total; }

  void Reset() { batters = pitchers = {}; }
  void SetReocrd(Ptr<BatterRecord> game, Ptr<BatterRecord> season) { batters = {game, season}; }
  void SetRecord(Ptr<PitcherRecord> game, Ptr<PitcherRecord> season) { pitchers = {game, season}; }
  /// Replaces the player's batting in this game and season by the real season for which his card was made.
  void SetRecord(Ptr<RealRecord> real) { batters = {real, nullptr}; }

  int GetRecord(BatterRecord::Type type) const { return batting().GetRecord(type); }
  int GetRecord(PitcherRecord::Type type) const { return pitching().GetRecord(type); }
  float GetRecord(PlayerBaseRecord type) const;

  int AB() const { return batting().AB(); }
  int HIT() const { return batting().HIT(); }
  uint16_t B_BSD() const { return batting().BSD(); }
  float AVG() const { return batting().AVG(); }
  float OBP() const { return batting().OBP(); }
  float SLG() const { return batting().SLG(); }
  float OPS() const { return batting().OPS(); }
  float Inning() const { return pitching().Inning(); }
  std::string InningString() const { return pitching().InningString(); }
  uint16_t P_BSD() const { return pitching().BSD(); }
  float ERA() const { return pitching().ERA(); }
  float OBA() const { return pitching().OBA(); }
  float WHIP() const { return pitching().WHIP(); }

  /// The sums, as records of their own.
  BatterRecord batting() const;
  PitcherRecord pitching() const;

  RecordSet batters, pitchers;
};
