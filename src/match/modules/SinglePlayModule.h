#pragma once

#include "app/helpers/CustomTimer.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/Module.h"

class AttackAIManager;

namespace Match {

/// The match that the user plays against the computer, and the base of every other play module.
class SinglePlayModule : public Module {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::Single; }
  float CalcTimeScale(StateType state) const override;
  void OnEnter(StateType state) override;
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

  /// The play has come to rest.
  bool IsEnabledTurnEnd();

 protected:
  // How long the states last, in seconds of game time.
  static constexpr float matchInfoTime = 5, atkLineupTime = 9, defLineupTime = 5;
  static constexpr float pitcherAdmissionTime = 5, batterAdmissionTime = 4;
  static constexpr float IBBTime = 1.5f, throwEndTime = 1, throwEndTime_SO = 2;
  static constexpr float hitDelayTime = 0.7f, HitHomerunDelayTime = 1, holdTime = 2, controlEndTime = 2;
  static constexpr float turnEndTime = 1, homerunTime = 6.5f, scoreTime = 2;
  static constexpr float changeInningTime = 3, changePlayerTime = 3, walkoffTime = 3, gameEndTime = 3;
  static constexpr float kInningMusicFade = 1;

  // Before the pitch.
  virtual void OnEnterWait();
  virtual void OnUpdateWait() {}
  virtual void OnEnterMatchInfo();
  virtual void OnUpdateMatchInfo() { GoOnAfter(matchInfoTime, StateType::AttackLineupInfo); }
  virtual void OnExitMatchInfo() {}
  virtual void OnEnterAttackLineupInfo() { PlayDirection(IngameDirectionType::Lineup_Att); }
  virtual void OnUpdateAttackLineupInfo() { GoOnAfter(atkLineupTime, StateType::DefenseLineupInfo); }
  virtual void OnEnterDefenseLineupInfo() { PlayDirection(IngameDirectionType::Lineup_Def); }
  virtual void OnUpdateDefenseLineupInfo() { GoOnAfter(defLineupTime, StateType::PitcherAdmission); }
  virtual void OnEnterPitcherAdmission();
  virtual void OnUpdatePitcherAdmission() { GoOnAfter(pitcherAdmissionTime, StateType::BatterAdmission); }
  virtual void OnEnterBatterAdmission();
  virtual void OnUpdateBatterAdmission() { GoOnAfter(batterAdmissionTime, StateType::PlayerStatusView); }
  virtual void OnExitBatterAdmission();
  virtual void OnEnterPlayerStatusView();
  /// Waits for the user's tap.
  virtual void OnUpdatePlayerStatusView() {}
  virtual void OnEnterPitchAndSteal();
  virtual void OnUpdatePitchAndSteal();
  virtual void OnExitPitchAndSteal() {}
  virtual void OnEnterThrowWait() {}
  virtual void OnUpdateThrowWait();

  // The pitch and the play.
  virtual void OnEnterThrowStart();
  virtual void OnUpdateThrowStart();
  virtual void OnExitThrowStart() {}
  virtual void OnEnterThrow();
  virtual void OnUpdateThrow();
  virtual void OnExitThrow();
  virtual void OnEnterHit();
  virtual void OnUpdateHit();
  virtual void OnExitHit() {}
  virtual void OnEnterThrowEnd();
  virtual void OnUpdateThrowEnd();
  virtual void OnEnterHold();
  virtual void OnUpdateHold();
  virtual void OnEnterControl() {}
  virtual void OnUpdateControl();

  // After the play.
  virtual void OnEnterTurnEnd();
  virtual void OnUpdateTurnEnd();
  virtual void OnExitTurnEnd();
  virtual void OnEnterHomeRun();
  virtual void OnUpdateHomeRun() { GoOnAfter(homerunTime, StateType::Score); }
  virtual void OnEnterScore();
  virtual void OnUpdateScore() { GoOnAfter(scoreTime, StateType::TurnEnd); }
  virtual void OnEnterChangeInning();
  virtual void OnUpdateChangeInning() { GoOnAfter(changeInningTime, StateType::ChangeInningEnd); }
  virtual void OnExitChangeInning();
  virtual void OnEnterChangeInningEnd();
  virtual void OnUpdateChangeInningEnd();
  virtual void OnExitChangeInningEnd();
  virtual void OnEnterChangePlayer();
  virtual void OnUpdateChangePlayer() { GoOnAfter(changePlayerTime, StateType::PlayerStatusView); }
  virtual void OnExitChangePlayer();
  virtual void OnEnterPause() { gameInterface.RefreshPlayerStatus(); }
  virtual void OnUpdatePause() {}
  virtual void OnEnterWalkOff();
  virtual void OnUpdateWalkOff();
  virtual void OnEnterGameEnd();
  virtual void OnUpdateGameEnd() { GoOnAfter(gameEndTime, StateType::GameExit); }
  virtual void OnEnterGameExit() { gameInterface.OnGameEnd(Instance::gameMode(), GetModuleType()); }

  static bool HasWaited(float seconds) { return timer.Active() && timer.Time > seconds; }
  /// The same for what is only for the eye: without a window nobody waits for it.
  static bool HasBeenSeenFor(float seconds);
  /// True once: it stops the timer.
  static bool IsTimeUp(float seconds);
  void GoOnAfter(float seconds, StateType next);
  bool PlayDirection(IngameDirectionType type, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  /// Begins the match, unless it is under way, and tells the server how the user takes part.
  void TakeOver(PlayType playType);
  /// Puts the side that now defends on the field.
  void TakeTheField();
  static void RefreshSkills();
  void PlayCrowdBed(bool isFullCount);
  /// For the user's win, or for anything less.
  void PlayFinalTune() const;
  /// The seconds that a batter has to get ready.
  float PitchingDelay() const;
  void MovePitch();
  /// The flash and the sound of bat on ball.
  void PlayCrack();
  void ShowStrikeOutWhenDue();
  void LowerBat();
  /// Once the play is at rest, and the last call has been read.
  void NamePlayWhenDue();
  /// Once for each play.
  void NamePlay();
  /// The depth that the pitch will have reached in `seconds`.
  float PitchDepthIn(float seconds) const;
  /// What follows a turn that has been recorded.
  StateType ChooseStateAfterTurn();
  /// At the third out: hands the next half to the user or to the relay, as he has asked.
  void ApplyPlayStyle();

  Team& attackTeam() const { return *gameMgr.attackTeam; }
  Team& defenseTeam() const { return *gameMgr.defenseTeam; }
  Player& pitcher() const;
  Player& batter() const;
  AttackAIManager& runnerMgr() const;

  GameManager& gameMgr = *Instance::gameMgr;
  GameInfo& gameInfo = gameMgr.EditInfo();
  GameInterface& gameInterface = gameMgr.gameInterface;
  GameCamera& gameCamera = gameMgr.gameCamera;
  GameSound& gameSound = gameMgr.gameSound;
  CommentaryManager& commentaryMgr = gameMgr.commentaryMgr;
  PlayerManager& playerMgr = gameMgr.playerMgr;
  BallManager& ballMgr = gameMgr.ballMgr;
  DefenseAIManager& defenseAIMgr = gameMgr.defenseAIMgr;

  /// Starts anew with every state.
  static inline constinit CustomTimer timer;
  /// How long the current staged scene has run, and how long it lasts.
  float directionPlayTime = 0, directionTime = 0;
  /// The cut to the ball during a steal, the scene of a strikeout and the name of the play are still due.
  bool enableStealCam = false, throwEndDirection = false, isPlayUnnamed = false;

 private:
  struct Handlers {
    using Handler = void (SinglePlayModule::*)();
    Handler enter = nullptr, update = nullptr, exit = nullptr;
  };
  static Handlers HandlersOf(StateType state);

  void ChoosePitchCamera();
  void LetCatcherCallThePitch();

  void StartDelivery();
  void ShowPitchToBatter();
  void PlayReleaseEffect();
  void SwingWhenDue();
  void PlayContact();
  void FollowBattedBall();
  bool IsBatterLinkShot() const;
  void CallFoul();
  /// Seconds for which the umpire still waits with his call.
  virtual float UntilFoulIsSeen() const { return 0; }
  HitResult JudgePitch() const;
  void DefendSteal();
  /// With `letGo` the camera looks at the ball once and then stays.
  void CutToBall(bool letGo);
  StateType StateAfterPlay() const;
  bool isBigHomerun() const;

  void AnnounceDefenseChange();
  void AnnounceAttackChange();
};

}  // namespace Match
