#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class UITweenNumber;
namespace Unit {
class TeamPowerUnitUI;
}

/// Tells that a roster's power has changed, counting from the old value to the new.
class TeamPowerChangeBoxUI : public UIBase {
 public:
  static Ref<TeamPowerChangeBoxUI> Open(int roster, int prevPoint, int changePoint);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnClose();
  /// While active, the box refuses to close; when the time is up it closes by itself.
  void SetAniExpireTime(bool isActive, float time);

 protected:
  void OnUpdate() override;
  void OnDisable() override;

 private:
  void Apply(int roster, int prevPoint, int changePoint);

  Ref<Unit::TeamPowerUnitUI> uiTeamPowerInfo;
  Ref<UITweenNumber> uiTweenNumber;
  Ref<Object> go_EffUp;
  Ref<ClipPlayer> go_TeamLevelAni;
  bool isActiveAni = false;
  ExpireTimer timer;
};
