#pragma once

#include "ui/boxes/PopupUI.h"

class ClipPlayer;
class Label;
class UITweenNumber;
namespace Unit {
class TeamPowerUnitUI;
}

/// Shows that a roster's power has changed, and counts from the old value to the new. If several rosters change, shows
/// one after the other.
class TeamPowerChangeBoxUI : public PopupUI {
 public:
  static Ref<TeamPowerChangeBoxUI> Open(int roster, int prevPoint, int changePoint);

  void Describe(Fields& f) override;
  void OnClose() override;

 protected:
  void OnDisable() override;

 private:
  struct Change {
    int roster, prevPoint, changePoint;
  };

  void Apply(const Change& change);

  Ref<Label> label_Roster;
  Ref<Unit::TeamPowerUnitUI> uiTeamPowerInfo;
  Ref<UITweenNumber> uiTweenNumber;
  Ref<Object> go_EffUp;
  Ref<ClipPlayer> go_TeamLevelAni;
  /// The changes to announce; the first one is being shown.
  std::vector<Change> changes_;
};
