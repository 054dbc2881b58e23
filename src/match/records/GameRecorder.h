#pragma once

#include "match/core/GameSituationType.h"
#include "match/records/TeamRecorder.h"

namespace Match {

class GameManager;
class Player;

/// Turns the events of a match into statistics. It also decides which pitchers win, lose and save the game, and which
/// relievers get a hold for keeping the lead until they were replaced.
class GameRecorder : public Tracked {
 public:
  using Who = const Ref<Player>&;

  void Initialize(GameManager& gMgr);
  void Destroy();
  void Reset();

  void GameStart();
  /// Called after every play, because the lead may have changed.
  void ChangeScore();
  /// Called when `pitcher` has come into the game.
  void ChangePitcher(PlayerRecorder& pitcher);
  void GameEnd();
  /// A pitcher who gave up a run loses his hold.
  static void CheckCancelHold(TeamRecorder& team);
  /// For a resumed match: restores the winning, losing and saving pitchers as the server has kept them, and the outs
  /// that each team's reliever needs for a hold (`homeHC`, `awayHC`).
  void ApplyPitchers(MatchId win, MatchId lose, MatchId save, int homeHC, int awayHC);
  static Ref<PlayerRecorder> GetPitcherRecorder(MatchId id, const Team& team);

  // The pitchers of record; 0 for nobody.
  MatchId winPitcherId() const { return IdOf(winPitcher); }
  MatchId losePitcherId() const { return IdOf(losePitcher); }
  MatchId savePitcherId() const { return IdOf(savePitcher); }

  // These record what happens in the running match. They ignore a player who is null or has no recorder.
  static void OnGameStart();
  static void OnGameEnd();
  static void OnStartPlayer(Who player, int lineup, int order, bool isBatter);
  static void OnChangePlayer(Who inPlayer, Who outPlayer, bool isBatter);
  static void OnEnterAtBat(Who batter, Who pitcher);
  static void OnSingleHit(Who batter);
  static void OnDoubleHit(Who batter);
  static void OnTripleHit(Who batter);
  static void OnHomeRun(Who batter);
  static void OnBaseOnBalls(Who batter);
  static void OnHitByPitchedBall(Who batter);
  static void OnSacrificeHit(Who batter);
  static void OnBaseByError(Who batter);
  static void OnStrikeOut(Who batter);
  static void OnHitOut(Who batter);
  static void OnAtBat(Who batter);
  static void OnRunnerOut(Who pitcher);
  static void OnStolenBase(Who runner, bool isSucceeded);
  static void OnRunsSocred(Who runner);
  static void OnRunsBattedIn(Who batter, int point);
  static void OnError(Who defender, int count);
  /// Adds to the play-by-play.
  static void OnSituation(GameSituationType type, Who player, int extraValue = 0);

  /// What the pitcher on the mound has allowed in this half-inning. It has to be reset when the half-inning ends.
  static PitcherRecord& InningPitcherRecord();

  // If the match reports to the server, these note the player's current value of one statistic for the next report.
  static void OnSendRecord(const PlayerRecorder& player, BatterRecord::Type type);
  static void OnSendRecord(const PlayerRecorder& player, PitcherRecord::Type type);
  static void OnSendRecord(const PlayerRecorder& player, StreakRecord::Type type);

  TeamRecorder awayTeam, homeTeam;
  /// `Max` while the game is tied.
  FieldType leadTeam = FieldType::Max;
  Ref<PlayerRecorder> winPitcher, losePitcher;
  /// Until the game ends: the reliever who is in line for a hold or the save.
  Ref<PlayerRecorder> savePitcher;

 private:
  static MatchId IdOf(const Ref<PlayerRecorder>& pitcher) { return pitcher ? pitcher->matchId() : MatchId{}; }
  TeamRecorder& leader() { return leadTeam == FieldType::Home ? homeTeam : awayTeam; }
  TeamRecorder& trailer() { return leadTeam == FieldType::Home ? awayTeam : homeTeam; }
  FieldType CurrentLead() const;
  int Margin() const;
  /// How many outs a reliever needs for a hold or a save, with this lead and these runners on base.
  int OutsToSave() const;
  bool IsLastAtBat() const;

  void SetLead(FieldType lead);
  void NameWinnerOfNewLead();
  void NameLoser();
  void KeepRelievedCandidate();
  void NameCandidate(const Ref<PlayerRecorder>& pitcher, int holdCondition);
  void SettlePitchers();

  /// The recorder of the running match.
  static inline Ref<GameRecorder> current;
  GameManager* gameMgr = nullptr;
};

}  // namespace Match
