#pragma once

#include "app/frame/GameSetting.h"
#include "menu/tutorial/TutorialAction.h"

class GamePlaySceneUI;
class MatchBatterUI;
class MatchPitcherUI;

/// Teaches the controls in the last inning of a match whose plays follow a script. Only the control that a step speaks
/// of takes touches.
class TutorialAction_InGame : public TutorialAction {
 public:
  enum class Type {
    Init,
    SelectPitch,
    StartThrow,
    PitchAndSteal,
    stealDefender,
    lead,
    Base2,
    Base1,
    InningChange,
    BatterStart,
    swingReady,
    swing,
    PitchAndSteal2,
    steal1,
    steal2,
    zoneAttack,
    swing2,
    field,
    PitchAndSteal3,
    homerun,
    homerunSwing,
    end
  };

  /// Turns off the user's play options until the destructor restores them.
  explicit TutorialAction_InGame(TutorialUI& parent);
  ~TutorialAction_InGame() override;

  void Update() override;
  bool Is(Type type) const { return currentType == ToInt(type); }
  /// True in the steps in which the user may swing at any pitch, as long as the count allows it.
  bool isFreeToSwing() const { return Is(Type::zoneAttack) || Is(Type::homerun); }

  /// True if the match stops before each pitch.
  bool bTime = false;

 private:
  /// Names the rows of `TutorialGameConfigTBL`.
  enum class Outcome { Single, DoublePlay, TimedSwing, ZoneSwing, Homerun };

  void Run() override;
  void RunInTheField();
  void RunAtBat();
  void SetInit();
  void SetPitchAndSteal();
  void StartThrow(Outcome outcome);
  void Swing(Outcome outcome);
  void SetFroceHit(Outcome outcome);
  void OnStickReleased();
  void OnPressSwing();
  void LockControls();

  Ref<GamePlaySceneUI> screens;
  Ref<MatchPitcherUI> pitcherUI;
  Ref<MatchBatterUI> batterUI;
  std::vector<std::pair<SettingType, bool>> ownOptions;
  /// True while the tutorial waits for the user to press the pitch button.
  bool isPitching = false;
};
