#pragma once

#include "app/helpers/CustomTimer.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/Module.h"

class AttackAIManager;

namespace Match {

/// A match that the user plays against the computer, and the base class of every other play module.
class SinglePlayModule : public Module {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::Single; }
  float CalcTimeScale(StateType state) const override;
  void OnEnter(StateType state) override;
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

  /// True once the play has ended: the ball and all runners are at rest.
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
  /// Like `HasWaited`, for a pause that only gives the user time to look. If the game runs without a window, it is
  /// always true.
  static bool HasBeenSeenFor(float seconds);
  /// True once, when the state has lasted that long; then stops the timer.
  static bool IsTimeUp(float seconds);
  void GoOnAfter(float seconds, StateType next);
  bool PlayDirection(IngameDirectionType type, E_PLAYER_POSITION position = E_PLAYER_POSITION::TOTAL);
  /// Begins the match if it has not begun yet, and tells the server whether the user plays or watches.
  void TakeOver(PlayType playType);
  /// Puts the team that defends on the field.
  void TakeTheField();
  static void RefreshSkills();
  void PlayCrowdBed(bool isFullCount);
  /// Plays the music for the end of the match: one tune if the user has won, another if not.
  void PlayFinalTune() const;
  /// Seconds that the batter has to get ready for the pitch.
  float PitchingDelay() const;
  void MovePitch();
  /// Shows the flash and plays the sound of the bat hitting the ball.
  void PlayCrack();
  void ShowStrikeOutWhenDue();
  void LowerBat();
  /// Announces what the play was, for example a double, once the user has had time to read the umpire's last call.
  void NamePlayWhenDue();
  /// Announces what the play was, unless that has been done.
  void NamePlay();
  /// How far in front of the plate the pitch will be in `seconds`, in metres.
  float PitchDepthIn(float seconds) const;
  /// The state in which the match goes on after a play; called when the play has been recorded.
  StateType ChooseStateAfterTurn();
  /// At the third out, lets the user play the next half-inning by hand or has it reported in text, as they have chosen.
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

  /// The time since the current state has begun.
  static inline constinit CustomTimer timer;
  /// Seconds that the current scene has been running, and its length.
  float directionPlayTime = 0, directionTime = 0;
  /// What is still to be shown: the ball during a steal, the scene after a strikeout, and the banner that says what the
  /// play was.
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
  /// Seconds until the umpire calls a foul. A user who only watches the match first sees the ball come down.
  virtual float UntilFoulIsSeen() const { return 0; }
  HitResult JudgePitch() const;
  void DefendSteal();
  /// Cuts to a camera that follows the ball; with `letGo` it only looks at the place where the ball is now.
  void CutToBall(bool letGo);
  StateType StateAfterPlay() const;
  bool isBigHomerun() const;

  void AnnounceDefenseChange();
  void AnnounceAttackChange();
};

}  // namespace Match
