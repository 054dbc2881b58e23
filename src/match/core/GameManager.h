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

/// The scene for a left-hander, or the one after it, which is its twin for a right-hander.
inline IngameDirectionType ByHand(IngameDirectionType left, bool isLeftHand) {
  return IngameDirectionType(ToInt(left) + !isLeftHand);
}

/// The hub of one running match: it owns every part of it, drives them, and holds the rules that lie between them.
class GameManager {
  struct Members;
  /// Behind a pointer, so that a reader of this header includes only the members that he calls.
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
  /// Without `force` the state begins at the end of the fixed step.
  void SetGameState(StateType type, bool force = false);
  /// Without `force` the module changes when the turn ends.
  void ChangeModule(PlayModuleType type, bool force);

  /// For those who play the match, and so decide what goes on.
  GameInfo& EditInfo();

  // The kind of match.
  PlayModuleType curModuleType() const;
  PlayType playType() const;
  bool isNetworkGame() const;
  bool isLocalGame() const;
  bool isManualGame() const;
  /// Told as a relay, without a ball.
  bool isAIGame() const;
  /// The same, but for a challenge.
  bool isRelay() const;
  bool isViewGame() const;
  bool isTutorial() const { return curModuleType() == PlayModuleType::Tutorial; }
  /// No server has a say in what becomes of a play.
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
  /// The home team when it is the user's, else the away team.
  Team& userTeam() const;
  void ChangeInning(InningType type, bool bSimulator);
  /// A pinch runner takes over his base.
  void ChangePlayer(FieldType teamType, const ChangeList& changeList);
  /// Pauses for the server's answer; where no server is asked, the changes are made and shown at once.
  void ReportPlayerChange(Team& team, const ChangeList& changeList);
  /// The computer's substitutions; true when it has made one.
  bool CheckPlayerChange();
  /// Replaces the runner on that base by another; an empty base stays empty.
  void SynchRunner(E_PLAYER_POSITION eRunner, MatchId runner);
  void SynchRunner(const std::array<MatchId, 3>& runners);
  bool RestartMatch();

  // Judging.
  void OnThrowEnd();
  void OnJudgeRunnerOut(E_PLAYER_POSITION position, bool isOut);
  void OnBallReport(ObjectReportType reportType);
  /// `player` is the runner, or the fielder at a base; `tagPlayer` is the fielder who has the ball.
  void OnJudgeReport(AI_REPORT report, Ref<Player> player, DefenseAI* tagPlayer = nullptr);
  /// An umpire calls only what everybody can see: after so many seconds.
  void CallIn(float seconds, Callback<> call);
  bool isCallDue() const { return static_cast<bool>(lateCall); }
  /// At once, if one is due.
  void MakeLateCall();
  bool IsBatterWalkOff(int awayScore, int homeScore) const;
  bool IsPitcherWalkOff(int outCount) const;
  bool IsWalkOff_Win() const;
  bool IsWalkOff_Draw() const;
  /// Tells the live-match server once more where this phone stands.
  void OnSynchMatchState();

  // The pitcher and his fielders.
  void CalcPitcherStamina(DecreaseStaminaType type, int count);
  void RecoveryPitcherStamina();
  /// The data of the chosen pitch, as the computer or as the user throws it.
  const BallData& CurrentPitch(bool isAI) const;
  void OnSelectPitchType();
  /// The same with a pitch that the computer picks.
  void PickAIPitch();
  void CalcAIPitchIndicatorPos();
  /// Plays the quiet pitches of an at-bat in one go and leaves the deciding one prepared.
  void CalcAIPitchAndSteal();
  void AdjustDefenseFormation();

  // The batter and the runners.
  void SetStealToggle(E_PLAYER_POSITION position, bool steal);
  /// Calls off a steal into a base that stays occupied, or by nobody.
  void CheckStealToggle();
  /// Whether the computer bunts at the pitch that has been laid, swings at it or takes it.
  void DecideAISwing(const Player& batter);
  SwingType GetHitSwingMotion(bool isBunt);
  /// As on a telephone's keys: 1 is high and near the batter.
  static int GetHitBlendXYIndex(float blendX, float blendY, bool bLeft);
  SwingType GetHitSwingType(bool isBunt) const;
  SwingType GetHutSwingType(int index, bool isBunt) const;
  static SwingType GetFoulSwingType(bool isBunt) { return isBunt ? SwingType::BuntFoul : SwingType::Foul; }
  void PlaySwingMotion();
  void PlayBuntMotion();

  // Staging.
  bool PlayDirection(IngameDirectionType type, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  /// `playTime` gets the length of the scene; `position` is the player whom a scene about anybody shows.
  bool PlayDirection(IngameDirectionType type, float& playTime, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  bool IsEqualSituation(int situationID, int scoreType, int scoreUnit) const;
  void OnDirectionSO();
  void PlayHomerunEffect();
  void PlayCheer();

  /// How many matches the user has played.
  int playCount = 0;
  /// What is going on. Screens only read it, and give their commands to `gameInterface`.
  const GameInfo& gameInfo;
  GameModule& gameModule;
  GameModuleUI& gameModuleUI;
  GameState gameState{gameModule, gameModuleUI};
  GameInterface gameInterface{*this};
  GameSound& gameSound;
  GameCamera& gameCamera;
  GameRecorder& gameRecorder;
  /// The play-by-play, and in a live match what has yet to go to the server.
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
  /// Empty in the modes that report to no server.
  Ptr<GameKeeper> gameKeeper;
  Ptr<GameMission> gameMission;
  /// Empty in a scene without effects.
  Ref<EffectManager> effectMgr;

 private:
  void SkipUpdate();
  /// The organ's call at a break in the play.
  void PlayBreakCheer();

  std::array<Callback<Player&>, ToInt(AnimatorEventType::Max)> m_AnimatorEvent;
  /// Seconds until a tap may skip again.
  float skipGuard = 0;
  /// The call that is due, and the seconds until then.
  Callback<> lateCall;
  float untilLateCall = 0;
};

/// The running match, and what is going on in it.
inline GameManager& Game() { return *Instance::gameMgr; }
inline const GameInfo& Info() { return Game().gameInfo; }
inline GameInfo& EditInfo() { return Game().EditInfo(); }

}  // namespace Match
