#pragma once

#include "cards/records/StreakRecord.h"
#include "cards/records/TotalRecord.h"
#include "league/MatchTypes.h"

class PlayerBase;

namespace Match {

class TeamRecorder;

/// Keeps one player's statistics in one match. What a batter does also counts for the pitcher he faces and for his
/// side's line on the scoreboard. Changed counters are reported to the server.
class PlayerRecorder : public Tracked {
 public:
  using Batting = BatterRecord::Type;
  using Pitching = PitcherRecord::Type;
  using Streak = StreakRecord::Type;

  struct SeasonRecord {
    /// Sets the batting or the pitching record, depending on the type of `record`. A `RealRecord` sets both; it holds
    /// the real season for which the card was made.
    void SetRecord(const Ptr<IRecord>& record);

    Ptr<IRecord> batter, pitcher;
  };

  /// Only a user's players have streaks.
  void Initialize(TeamRecorder& rec, const PlayerBase& player, bool isUser);
  void Reset();

  MatchId matchId() const { return {isMyPlayer ? uniqueID : playerUID, isMyPlayer}; }
  bool isGamePlay() const { return batterRecord->isGamePlay() || pitcherRecord->isGamePlay(); }
  int pitcherOrder() const { return pitcherRecord->order; }

  int GetRecord(Batting type) const { return batterRecord->GetRecord(type); }
  int GetRecord(Pitching type) const { return pitcherRecord->GetRecord(type); }
  StreakRecord::Value GetRecord(Streak type) const;
  // These report the change to the server only if `isSend` is true.
  void SetRecord(Batting type, int value) { batterRecord->SetRecord(type, value); }
  void SetRecord(Pitching type, int value, bool isSend = false);
  void SetRecord(Streak type, StreakRecord::Value value, bool isSend = false);
  // These always report the change to the server.
  void AddRecord(Batting type, int value = 1);
  void AddRecord(Pitching type, int value = 1);
  void OnStreakRecord(Streak type, bool isRenew);

  // Entering the game. `OnChangePlayer` and `OnChangePitcher` are called on the player who leaves.
  void OnEnterPlayer(int lineup, int order);
  void OnChangePlayer(PlayerRecorder& inPlayer) const;
  void OnStartPitcher(int order);
  void OnChangePitcher(PlayerRecorder& inPlayer) const { inPlayer.OnStartPitcher(pitcherOrder() + 1); }
  void OnEnterAtBat(const Ref<PlayerRecorder>& opPitcher);

  // How the batter's turn at bat ended.
  void OnSingleHit() { OnHit(Batting::Hit1); }
  void OnDoubleHit() { OnHit(Batting::Hit2); }
  void OnTripleHit() { OnHit(Batting::Hit3); }
  void OnHomeRun() { OnHit(Batting::Homerun); }
  void OnBaseOnBalls() { OnWalk(Batting::Balls, Pitching::Balls); }
  void OnHitByPitchedBall() { OnWalk(Batting::BallD, Pitching::BallD); }
  void OnSacrificeHit();
  void OnBaseByError();
  void OnStrikeOut();
  void OnHitOut();
  /// Called for any other end of a turn at bat, such as a fielder's choice.
  void OnAtBat();

  void OnStolenBase(bool isSucceeded);
  void OnRunsSocred();
  void OnRunsBattedIn(int point) { AddRecord(Batting::RBI, point); }
  void OnError(int count);
  void OnPError(int count);
  /// Credits the pitcher with an out that was made on the bases.
  void OnRunnerOut() { AddRecord(Pitching::Outs); }

  // At the end of the game.
  void OnStarterPoint();
  void OnGameEnd();
  bool IsQualityStart() const;
  bool IsShutoutGame() const { return GetRecord(Pitching::PRuns) < 1; }
  bool IsNoHitNoRun() const { return IsShutoutGame() && GetRecord(Pitching::PHit) < 1; }
  bool IsPerfectGame() const { return IsNoHitNoRun() && pitcherRecord->BSD() == 0; }

  // The season.
  void SetSeasonRecord(const Ptr<IRecord>& record) { seasonRecord.SetRecord(record); }
  Ptr<IRecord> sBatterRecord() const { return seasonRecord.batter; }
  Ptr<IRecord> sPitcherRecord() const { return seasonRecord.pitcher; }
  void RefreshTotalReocrd();
  int GetTotalRecord(Batting type) const { return totalRecord->GetRecord(type); }
  int GetTotalRecord(Pitching type) const { return totalRecord->GetRecord(type); }

  int uniqueID = 0, playerUID = 0;
  Ref<TeamRecorder> teamRecorder;
  /// True until the player has entered the game.
  bool isChangable = true;
  bool isMyPlayer = false, isAwakening = false;
  uint8_t potentialGrade = 0;
  std::string playerName;

  /// The last pitcher whom this batter has faced; he is charged with the run if the batter scores.
  Ref<PlayerRecorder> opponentPitcher;
  /// True if the batter reached base on an error, so that his run is charged to no pitcher.
  bool isBaseOfError = false;

  Ptr<BatterRecord> batterRecord;
  Ptr<PitcherRecord> pitcherRecord;
  Ptr<StreakRecord> streakRecord;
  SeasonRecord seasonRecord;
  Ptr<TotalRecord> totalRecord;

 private:
  template <class Type>
  void Report(Type type) const;
  void OnHit(Batting kind);
  void OnWalk(Batting kind, Pitching allowed);
  void OnBatterStreaks(bool isHit, bool isHomerun);
  /// Adds to the counters of the pitcher whom the batter has faced.
  void ChargePitcher(std::initializer_list<Pitching> counters) const;
};

}  // namespace Match
