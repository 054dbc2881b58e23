#pragma once

#include "match/core/GameInfo.h"
#include "match/core/GameInterface.h"
#include "match/core/GameState.h"
#include "match/core/Instance.h"

class AIPlayerFunction;
class BallManager;
class CommentaryManager;
class DefenseAI;
class DefenseAIManager;
class EffectManager;
class PlayerManager;
class ResourceCacheManager;
class StadiumManager;
struct BallData;

namespace Match {

class DataManager;
class GameCamera;
class GameForceSystem;
class GameKeeper;
class GameMission;
class GameRecorder;
class GameSituation;
class GameSound;
class GameSoundCheerCasting;
class MatchChangeManager;
class SkillCacheData;
class SkillCasting;
class Team;
class TeamAbilityCasting;

/// Many scenes of a match come in pairs: `left` shows a left-hander, and the next one in the enumeration a
/// right-hander. Returns the one that fits.
inline IngameDirectionType ByHand(IngameDirectionType left, bool isLeftHand) {
  return IngameDirectionType(ToInt(left) + !isLeftHand);
}

/// The hub of one running match: it owns and updates all parts of the match, and contains the rules that connect them.
class GameManager {
  struct Members;
  /// Behind a pointer, so that a file that includes this header needs only the headers of the parts that it uses.
  std::unique_ptr<Members> members;

 public:
  GameManager();
  ~GameManager();

  /// A simulated match has no sound, camera, models, ball, fielders' AI or stadium.
  bool Initialize(DataManager& dataMgr, bool simulator);
  void Destroy();
  void UpdateFrame();
  void UpdateFixedStep();

  void SetOnAnimatorEventFunction(AnimatorEventType type, Callback<Player&> dele);
  void OnAnimatorEvent(AnimatorEventType type, Player& player);

  StateType GetGameState() const { return gameState.curState; }
  StateType GetNextGameState() const { return gameState.nextState; }
  /// Without `force` the new state begins at the end of the fixed step.
  void SetGameState(StateType type, bool force = false);
  /// Changes the way to play, such as from playing by hand to watching. Without `force` this waits until the current
  /// play has ended.
  void ChangeModule(PlayModuleType type, bool force);

  /// For the code that plays the match; everybody else reads `gameInfo`.
  GameInfo& EditInfo();

  // The kind of match.
  PlayModuleType curModuleType() const;
  PlayType playType() const;
  bool isNetworkGame() const;
  bool isLocalGame() const;
  bool isManualGame() const;
  /// True if the match is only reported in text, without a ball: a relay, or a challenge that the computer plays.
  bool isAIGame() const;
  /// The same as `isAIGame`, but false for a challenge that the computer plays.
  bool isRelay() const;
  bool isViewGame() const;
  bool isTutorial() const { return curModuleType() == PlayModuleType::Tutorial; }
  /// True if this phone alone decides how a play ends, without a server.
  bool isPlayedHere() const { return isLocalGame() || isTutorial(); }
  bool isTurnVersus() const { return curModuleType() == PlayModuleType::TurnVersus; }
  bool isHomerunDerby() const { return curModuleType() == PlayModuleType::HomerunDerby; }
  bool isHomerunMode() const { return curModuleType() == PlayModuleType::HomerunMode; }
  bool isHomerun() const { return isHomerunDerby() || isHomerunMode(); }
  bool isChallenge() const;
  bool isWithDH() const { return gameInfo.rules.isWithDH; }
  bool isAllStar() const { return gameInfo.rules.isAllStar; }
  bool isGameStop() const { return gameInfo.isGameStop && curModuleType() != PlayModuleType::Max; }
  void SetPanelty(bool isPanelty) { gameInterface.paneltyType = isPanelty ? GameInterface::kWatchOnly : 0; }

  // The user's play options.
  bool isAutoTracking() const;
  bool isCatcherLead() const;
  bool isAutoThrow() const;
  bool isAutoRunning() const;

  // Sides, substitutions and runners.
  Team& GetTeam(FieldType side) const;
  /// The user's team, or the away team if the user has none in this match.
  Team& userTeam() const;
  void ChangeInning(InningType type, bool bSimulator);
  /// Makes the substitutions. A pinch runner takes the base of the runner whom he replaces.
  void ChangePlayer(FieldType teamType, const ChangeList& changeList);
  /// Reports substitutions to the server and pauses for its answer; without a server they are made and shown at once.
  void ReportPlayerChange(Team& team, const ChangeList& changeList);
  /// Makes the computer's substitutions, and returns true if there were any.
  bool CheckPlayerChange();
  /// Replaces the runner on that base by another one; an empty base stays empty.
  void SynchRunner(E_PLAYER_POSITION eRunner, MatchId runner);
  void SynchRunner(const std::array<MatchId, 3>& runners);
  bool RestartMatch();

  // Judging.
  void OnThrowEnd();
  void OnJudgeRunnerOut(E_PLAYER_POSITION position, bool isOut);
  void OnBallReport(ObjectReportType reportType);
  /// `player` is the runner, or the fielder at a base; `tagPlayer` is the fielder who has the ball.
  void OnJudgeReport(AI_REPORT report, Ref<Player> player, DefenseAI* tagPlayer = nullptr);
  /// Makes an umpire's call after `seconds`, when the viewer can see what it is about.
  void CallIn(float seconds, Callback<> call);
  bool isCallDue() const { return static_cast<bool>(lateCall); }
  /// If an umpire's call is still delayed, makes it now.
  void MakeLateCall();
  bool IsBatterWalkOff(int awayScore, int homeScore) const;
  bool IsPitcherWalkOff(int outCount) const;
  bool IsWalkOff_Win() const;
  bool IsWalkOff_Draw() const;
  /// Repeats this phone's latest report to the server, so that the match goes on if the other phone no longer takes
  /// part.
  void OnSynchMatchState();

  // The pitcher and his fielders.
  void CalcPitcherStamina(DecreaseStaminaType type, int count);
  void RecoveryPitcherStamina();
  /// The data of the chosen pitch, which differ between the computer and the user.
  const BallData& CurrentPitch(bool isAI) const;
  void OnSelectPitchType();
  /// Picks the computer's pitch, and then does the same as `OnSelectPitchType`.
  void PickAIPitch();
  void CalcAIPitchIndicatorPos();
  /// Plays pitches without showing them, up to the one that decides the at-bat or on which a runner steals. That one is
  /// still to be shown.
  void CalcAIPitchAndSteal();
  void AdjustDefenseFormation();

  // The batter and the runners.
  void SetStealToggle(E_PLAYER_POSITION position, bool steal);
  /// Cancels a steal if the base ahead stays occupied, or if there is no runner.
  void CheckStealToggle();
  /// Decides whether the computer's batter bunts at the current pitch, swings at it or takes it.
  void DecideAISwing(const Player& batter);
  SwingType GetHitSwingMotion(bool isBunt);
  /// Numbers the place of the contact like a telephone's keys: 1 is high and near the batter.
  static int GetHitBlendXYIndex(float blendX, float blendY, bool bLeft);
  SwingType GetHitSwingType(bool isBunt) const;
  SwingType GetHutSwingType(int index, bool isBunt) const;
  static SwingType GetFoulSwingType(bool isBunt) { return isBunt ? SwingType::BuntFoul : SwingType::Foul; }
  void PlaySwingMotion();
  void PlayBuntMotion();

  // Staging.
  bool PlayDirection(IngameDirectionType type, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  /// Plays a scene, and sets `playTime` to its length. `position` is the player to show, if the scene names none.
  bool PlayDirection(IngameDirectionType type, float& playTime, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  bool IsEqualSituation(int situationID, int scoreType, int scoreUnit) const;
  void OnDirectionSO();
  void PlayHomerunEffect();
  void PlayCheer();

  /// How many matches the user has played.
  int playCount = 0;
  /// Everybody may read it; screens change the match only through `gameInterface`.
  const GameInfo& gameInfo;
  GameModule& gameModule;
  GameModuleUI& gameModuleUI;
  GameState gameState{gameModule, gameModuleUI};
  GameInterface gameInterface{*this};
  GameSound& gameSound;
  GameCamera& gameCamera;
  GameRecorder& gameRecorder;
  /// The play-by-play. If two phones share the match, `sendSituation` holds the entries that are still to be sent to
  /// the server.
  GameSituation &gameSituation, &sendSituation;
  GameForceSystem& gameForce;
  CommentaryManager& commentaryMgr;
  BallManager& ballMgr;
  PlayerManager& playerMgr;
  AIPlayerFunction& aiPlayerFunc;
  DefenseAIManager& defenseAIMgr;
  ResourceCacheManager& resourceCacheMgr;
  StadiumManager& stadiumMgr;
  MatchChangeManager& changeMgr;
  SkillCasting& skillCasting;
  SkillCacheData& skillCache;
  GameSoundCheerCasting& cheerCasting;
  TeamAbilityCasting& teamAbilityCasting;
  Ptr<Team> awayTeam, homeTeam, attackTeam, defenseTeam;
  /// Null in modes that do not report to a server.
  Ptr<GameKeeper> gameKeeper;
  Ptr<GameMission> gameMission;
  /// Null in a scene without effects.
  Ref<EffectManager> effectMgr;

 private:
  void SkipUpdate();
  /// Plays an organ tune during a break in the game.
  void PlayBreakCheer();

  std::array<Callback<Player&>, ToInt(AnimatorEventType::Max)> m_AnimatorEvent;
  /// Seconds until a tap may skip again.
  float skipGuard = 0;
  /// The umpire's call that `CallIn` has delayed, and the seconds until it is made.
  Callback<> lateCall;
  float untilLateCall = 0;
};

/// Short ways to the running match and to its `GameInfo`.
inline GameManager& Game() { return *Instance::gameMgr; }
inline const GameInfo& Info() { return Game().gameInfo; }
inline GameInfo& EditInfo() { return Game().EditInfo(); }

}  // namespace Match
