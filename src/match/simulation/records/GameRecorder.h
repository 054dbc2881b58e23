#pragma once

#include "match/core/GameSituationType.h"
#include "match/simulation/records/TeamRecorder.h"

namespace Match {

class GameManager;
class Player;

/// Turns the events of a match into statistics, and decides the winning, losing and saving pitchers and the holds.
class GameRecorder : public Tracked {
 public:
  using Who = const Ref<Player>&;

  void Initialize(GameManager& gMgr);
  void Destroy();
  void Reset();

  void GameStart();
  /// Called after every turn.
  void ChangeScore();
  /// Called when `pitcher` has come into the game.
  void ChangePitcher(PlayerRecorder& pitcher);
  void GameEnd();
  /// Takes the hold from every pitcher of the team who gave up a run.
  static void CheckCancelHold(TeamRecorder& team);
  /// For a resumed match: restores the pitchers of record and the hold conditions that the server kept.
  void ApplyPitchers(MatchId win, MatchId lose, MatchId save, int homeHC, int awayHC);
  static Ref<PlayerRecorder> GetPitcherRecorder(MatchId id, const Team& team);

  // The pitchers of record; 0 for nobody.
  MatchId winPitcherId() const { return IdOf(winPitcher); }
  MatchId losePitcherId() const { return IdOf(losePitcher); }
  MatchId savePitcherId() const { return IdOf(savePitcher); }

  // What happens in the running match. An absent player, or one without a recorder, is passed over.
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

  /// What the pitcher on the mound has allowed in this half-inning; whoever ends the half resets it.
  static PitcherRecord& InningPitcherRecord();

  // Notes the counter's current value for the next report to the server, if the match reports to one.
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
