#pragma once

#include "ui/boxes/PopupUI.h"

class BoxBaseFrameUI;
class Button;
class Label;
class SelectTeamListUI;
struct RuleTeamItemData;

namespace Unit {
class ItemUnitUI;
}

/// Asks which team's players shall come out of a pack that has another content for each team.
class CardPackSelectTeamBoxUI : public PopupUI {
 public:
  /// Begins with that team; `onOK` gets the chosen one.
  static Ref<CardPackSelectTeamBoxUI> Open(int itemID, int teamNO, Callback<int> onOK);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int itemID, int teamNO);
  void OnChangeData(const RuleTeamItemData* team);
  void OnClickPlayerList();
  void OnOk() override;

  Ref<BoxBaseFrameUI> uiBoxFrame;
  Ref<SelectTeamListUI> teamSelector;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Label> label_ItemName, label_Desc;
  Ref<Button> btn_PlayerList;
  Callback<int> onClickOK;
  int useItemID = 0, selTeamNO = 0;
};
