#pragma once

#include "ui/screens/UIBase.h"

class Sprite;
class UITweenNumber;
namespace Unit {
class TeamPowerUnitUI;
}

/// Tells that a roster's power has changed, counting from the old value to the new.
// Partial: only what the login, the main menu and the card screens need.
class TeamPowerChangeBoxUI : public UIBase {
 public:
  static Ref<TeamPowerChangeBoxUI> Open(int roster, int prevPoint, int changePoint);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnClose() { SetActive(false); }

 private:
  void Apply(int roster, int prevPoint, int changePoint);

  Ref<Unit::TeamPowerUnitUI> uiTeamPowerInfo;
  Ref<UITweenNumber> uiTweenNumber;
  Ref<Object> go_Up, go_Down, go_EffUp;
};
