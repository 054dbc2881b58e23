#pragma once

#include "cards/PlayerEnums.h"
#include "match/core/UIEvent.h"

namespace Match {

class GameManager;

/// The bridge between a running match and its screens. The screens give their commands to it, and it notifies them of
/// events.
class GameInterface {
 public:
  explicit GameInterface(GameManager& gameMgr) : gameMgr(gameMgr) {}
  void Initialize() { uiDelegaters.Clear(); }

  /// Calls a method or a lambda of `owner` at each event: `AttachDelegate(UIEvent::OnTurnResult, this,
  /// &Screen::OnTurnResult)`.
  template <class Key, class Owner, class Call>
  void AttachDelegate(Key key, Owner* owner, Call call) {
    uiDelegaters.Attach(key, owner, call);
  }
  template <class Key, class Owner, class Call>
  void AddDelegate(Key key, Owner* owner, Call call) {
    uiDelegaters.Add(key, owner, call);
  }
  template <class Key>
  void DelDelegate(Key key) {
    uiDelegaters.Remove(key);
  }
  template <class... Args>
  void ExeDelegate(EventKey<Args...> key, std::type_identity_t<Args>... args) const {
    uiDelegaters.Execute(key, args...);
  }

  // Batting.
  void OnSwing(Vec2 indicatorPos, bool force);
  void OnSwing(bool force);
  void OnUpperHit(Vec2 indicatorPos) { OnSwing(indicatorPos, false); }
  void OnDownHit(Vec2 indicatorPos) { OnSwing(indicatorPos, false); }
  void OnLevelHit(Vec2 indicatorPos) { OnSwing(indicatorPos, false); }
  void OnBunt(bool force);
  void OnPressBunt(BuntType type);
  void OnReleaseBunt(BuntType type, bool isForce);
  void OnBatterReady();
  void OnAutoContact();

  // Running.
  void OnRun(BaseType baseType, bool isAdvance);
  void OnRunAll(bool isAdvance);
  void OnSteal(E_PLAYER_POSITION runner, bool isActive);

  // Pitching and fielding.
  void OnPitchStart();
  /// Chooses the user's pitch, without throwing it yet.
  void OnChoosePitch(Vec2 indicatorPos, PitchType type, PitchRelease release, float releaseRate, float speedRate);
  void OnPitch(Vec2 indicatorPos, PitchType type, PitchRelease release, float releaseRate, float speedRate);
  void OnHold(BaseType base);
  /// Throws to a base; `Max` throws to the cut-off man.
  void OnThrow(BaseType base);
  void OnStealThrow();
  /// Walks the batter intentionally.
  void OnBallsThrow();
  void OnSwitchDefenseFormation(int formId);

  // Flow, pause and substitution.
  /// Skips the current scene, if it can be skipped. False if the tap belongs to a button instead.
  bool OnSkip();
  /// Pauses the match, or resumes it.
  void OnTime(bool bPause, bool bSoundStop = false);
  void OnChangePlayer();
  void OnChangePlayerCancel();
  void OnChangePlayerMeToo();
  void OnChangePlayerComplete(const ChangeList& changeList);
  void OnMatchRestart();
  /// Puts the ball and all players back to their places for the next play.
  void OnReset();
  void RefreshPlayerStatus();
  void RefreshPlayerRecord();

  // Mode, speed and camera. With `setPlayStyle` the new mode holds for the rest of the match, even if the user had
  // chosen to play only some half-innings.
  void OnViewMode(bool setPlayStyle);
  void OnManualMode(bool setPlayStyle);
  void OnSimulataionMode(bool setPlayStyle);
  void OnCancleModuleChange();
  void OnSimulationSpeed();
  void OnViewCamChange();
  void OnAdjustOption();

  void OnSendEmoticon(int ID, bool isAttackTeam);
  void OnShield();
  void OnBurningStart();

  // These change nothing in the match; they only notify the screens.
  void OnGamePause() const;
  void OnGameEnd(GameMode mode, PlayModuleType module) const;
  void OnGameExit(GameMode mode, PlayModuleType module) const;
  void OnPlayerChange(const ChangeList& changeList) const;
  void OnTurnResult(TurnResult result, Ref<Player> player = {}) const;
  void OnRefreshScoreBoard() const;
  void OnRefreshFormShift() const;
  void OnResizeStrikeZone() const;
  void OnShowEmoticon(int ID, bool isAttackTeam) const;
  void OnShowExclamationError(Ref<Player> player) const;
  void OnShowQuestionError(Ref<Player> player) const;
  void OnSpecialBall(int ballID) const;
  void OnStartTime(int seconds) const;
  void OnBullsEye(bool isL, bool isC, bool isR) const;
  void OnStadiumHR(bool isL, bool isC, bool isR) const;
  void OnHRResult(HRGameResult result, int value, int subValue, int rate) const;

  /// True if the user has a penalty, and so may only watch their match against another user.
  bool isPanelty() const { return paneltyType == kWatchOnly; }
  static constexpr uint8_t kWatchOnly = 2;
  uint8_t paneltyType = 0;

 private:
  GameManager& gameMgr;
  UIDelegaters uiDelegaters;
};

}  // namespace Match
