#pragma once

#include "ui/boxes/PopupUI.h"

class ClipPlayer;
class UITweenNumber;
namespace Unit {
class TeamPowerUnitUI;
}

/// Tells that a roster's power has changed, counting from the old value to the new.
class TeamPowerChangeBoxUI : public PopupUI {
 public:
  static Ref<TeamPowerChangeBoxUI> Open(int roster, int prevPoint, int changePoint);

  void Describe(Fields& f) override;
  void OnClose() override { SetActive(false); }

 protected:
  void OnDisable() override;

 private:
  void Apply(int roster, int prevPoint, int changePoint);

  Ref<Unit::TeamPowerUnitUI> uiTeamPowerInfo;
  Ref<UITweenNumber> uiTweenNumber;
  Ref<Object> go_EffUp;
  Ref<ClipPlayer> go_TeamLevelAni;
};
