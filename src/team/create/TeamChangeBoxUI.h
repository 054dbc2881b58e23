#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/boxes/PopupUI.h"

class TeamSelectUI;
namespace Unit {
class SceneUnitUI;
}

/// The club carousel for a user who moves their team to another club.
class TeamChangeBoxUI : public PopupUI {
 public:
  /// The callback gets the team number of the club that the user has confirmed.
  static Ref<TeamChangeBoxUI> Open(int userTeamNo, Callback<int> onChangeTeam);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int userTeamNo, Callback<int> onChangeTeam);
  void OnTeamChange(int teamNo);
  void OnConfirm(MsgID id);

  Ref<Object> goRoot;
  Ref<Unit::SceneUnitUI> uiSceneUnit;
  Ref<TeamSelectUI> uiSelect;
  Callback<int> onChange;
  int oldTeamNo = 0, selTeamNo = 0;
};
