#pragma once

#include "league/MatchTypes.h"
#include "match/core/ChangeData.h"
#include "match/core/GameSituationType.h"
#include "match/simulation/SimulationResult.h"

enum class AISimulationDataType : int;

namespace Match {
class Player;
class Team;
enum class PlayerStatusType : int;
}  // namespace Match

/// Plays the current match from the players' stats alone, without a ball or a scene, and keeps the same records as a
/// match on the field. A turn is a plate appearance, a steal, a substitution, a change of sides or the end.
class MatchSimulator {
 public:
  /// A game that lasts longer than this many turns is broken off, because a table with odd chances could make it
  /// endless.
  static constexpr int kMaxTurns = 1000;

  virtual ~MatchSimulator() = default;

  /// Plays the whole game, and calls `afterTurn` after every turn. False if the game was broken off unfinished.
  bool Start(const std::function<void()>& afterTurn = {});

  void GameStart();
  /// Plays one turn; false once the game has had too many.
  virtual bool GameUpdate(SimulationTurnResult& result);
  void GameFinish();
  void InitDefender();
  void InitBatter();

  /// What the last turn was.
  SimulationResult simulationResult() const { return simResult; }
  int GetScore() const { return Count(scorers); }
  bool HasScored(const Ref<Match::Player>& player) const { return Contains(scorers, player); }
  /// At index 0 the batter, and at 1 to 3 the runner who was on that base before the last play.
  const std::array<Ref<Match::Player>, 4>& playersBefore() const { return onBase; }

 protected:
  using Player = Match::Player;
  struct Substitution {
    Match::Team& team;
    Player &out, &in;
  };

  SimulationTurnResult BatterCalc();
  /// Does what follows every turn, such as changing sides; false once the game has had too many turns.
  bool CloseTurn(SimulationTurnResult result);
  virtual bool CheckChangePlayer();
  virtual void CalcError();
  virtual bool isRelay() const { return false; }

  // The substitution that the computer would make now, for either team; empty if it would make none.
  static std::optional<Substitution> WantedPitcher();
  static std::optional<Substitution> WantedBatter();
  static std::optional<Substitution> WantedFielder();

  /// True if the last turn was a steal, so that the batter is still at the plate.
  bool bSteal = false;
  SimulationResult simResult = SimulationResult::_NONE;
  int turnCount = 0;

 private:
  using Key = AISimulationDataType;
  /// The fielders' mean stats.
  struct Fielding {
    float infieldThrow, outfieldThrow, infieldDefense, defense;
  };

  void ResetTurn();
  SimulationTurnResult CalcAITurnEnd(bool bIncBatting);
  void ChangeSides();
  void DecreasePitcherStamina();
  static int GetPitchCount(SimulationResult result);
  static void KeepPitcherStamina(const Match::Team& team, const Player& pitcher);

  // The play. Base 0 stands for the batter.
  bool CheckStealBase();
  void ProcessPitching();
  void OnFlyOut();
  void OnGroundOut();
  /// False when it was a double play.
  bool AdvanceForcedRunners();
  void OnSingleHitRunnerAdvance(float contact);
  void OnDoubleHitRunnerAdvance(float contact);
  void ClearBases(int batterBase);
  void OnBaseOnBallsRunnerAdvance();
  bool IsGDP(int base) const;
  /// Lets the runner on `base` try for one base more than the hit gives him; false if he does not try.
  bool StretchHit(int base, int bases, float contact);
  /// True if the runner on `base` makes it to the next one against a throwing arm of that strength; nothing if he does
  /// not try.
  std::optional<bool> TryNextBase(int base, Key tryMin, float arm);
  void RunnerAdvance(int base, int targetBase);
  void RunnerOut(int base);
  float SpeedOf(int base) const;

  static float GetStat(const Ref<Player>& player, Match::PlayerStatusType type);
  static Fielding RateFielders(const Match::Team& team);
  /// A chance between those in the table's line `min` and in the next line. The larger the gap between the players'
  /// stats, the nearer it is to the second.
  static float LerpByStatGap(Key min, float gap);

  // Entering the play in the records.
  void Recording();
  void RecordBatter();
  void RecordSteal(int base, bool isSafe);
  static void OnSituation(Match::GameSituationType type, const Ref<Player>& player, int extraValue = 0);

  /// At index 0 the batter, and at 1 to 3 the runner who was on that base before the turn.
  std::array<Ref<Player>, 4> onBase;
  std::vector<Ref<Player>> scorers;
  bool isBatterOut = false;
  Fielding fielding{};
};
