#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;

/// A club's logo, to be tapped.
class MyPlayerTeamIconUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int team);
  void SetSelectBox(int chosenNo);

  Callback<int> onClickItem;

 private:
  void OnClickItem() { onClickItem(teamNo); }

  Ref<Sprite> sprite_Team;
  Ref<Object> sprite_Select;
  Ref<Label> label_Team;
  int teamNo = 0;
};

/// All clubs, by league.
class MyPlayerClubSelectBoxUI : public PopupUI {
 public:
  static void Open(int teamNo, Callback<int> onClickOk);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Select(int team);
  void OnOk() override;

  /// The parents of the icons, a grid for each league.
  std::vector<Ref<Object>> leagues;
  std::vector<Ref<MyPlayerTeamIconUI>> icons;
  Ref<Button> button_OK;
  Callback<int> onClickOk;
  int teamNo = -1;
};
