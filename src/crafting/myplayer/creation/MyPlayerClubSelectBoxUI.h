#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;
class Toggle;

/// A club's logo, which the user can tap.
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

/// Lets the user choose a club. It shows one league at a time, and opens with the one that was shown last.
class MyPlayerClubSelectBoxUI : public PopupUI {
 public:
  static void Open(int teamNo, Callback<int> onClickOk);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void ShowLeague(int index);
  void OnClick_EL() { ShowLeague(0); }
  void OnClick_WL() { ShowLeague(1); }
  void OnClickItem(int team);
  void Select(int team);
  void OnOk() override;

  /// The grids with the clubs' icons, one for each league.
  std::vector<Ref<Object>> leagues;
  std::vector<Ref<Toggle>> toggle_League;
  std::vector<Ref<MyPlayerTeamIconUI>> icons;
  Ref<Button> button_OK;
  Callback<int> onClickOk;
  int teamNo = -1;
};
