#pragma once

#include "engine/scene/Routine.h"
#include "modes/versus/boxes/VersusModeBoxUI.h"
#include "ui/boxes/MessageTypes.h"

class Button;
class Sprite;
class VersusRecordRewardUI;
namespace Unit {
class ScrollViewUI;
}

/// One record mission in the list.
class VersusRecordMissionButton : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(int type, bool isClear);
  void ShowSelection(int selectedType);

  Callback<int> onClickMission;

 private:
  void OnClickMission() { onClickMission(nMissionType); }

  Ref<Label> label_Name;
  Ref<Sprite> sprite_Select, sprite_Clear;
  int nMissionType = 0;
};

/// The record missions of a mode with their steps. The user can change the current mission for another one. The first
/// change of a week is free, and later ones cost diamonds.
class VersusRecordMissionBoxUI : public VersusModeBoxUI {
 public:
  /// Called with the season, the mode, the current mission and the number of changes so far.
  using dgChangeInvoke = Callback<int, uint8_t, uint8_t, uint8_t>;

  static void OpenRecord(Versus::eModeType modeType, dgChangeInvoke dgMissionChange);
  /// Refreshes the missions once the effect of a change has ended.
  static void StartRefresh();

  void Describe(Fields& f) override;

 private:
  const VersusInfo& info() const;
  /// The number of the next change in this week, from 1. If no change is left, the number of the last one.
  int nextChange() const;
  int currCost() const;
  bool isChangeLock() const;

  void Refresh();
  Routine RefreshAfterEffect();
  void ShowPrice();
  void Select(int type);
  void OnClickMission(int type);
  void OnClickChange();
  void OnChangeAnswered(MsgID answer);

  Ref<Label> label_CurrMission, label_AllMissions, label_Price;
  Ref<Sprite> sprite_Cash;
  Ref<Button> button_Change;
  Ref<Unit::ScrollViewUI> uiList;
  Ref<VersusRecordRewardUI> uiLadder;
  dgChangeInvoke onClickMissionChange;
};
