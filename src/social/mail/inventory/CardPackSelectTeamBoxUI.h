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

/// Asks for a team, before the user opens a pack that has different players for each team.
class CardPackSelectTeamBoxUI : public PopupUI {
 public:
  /// Begins with the team `teamNO`; `onOK` gets the chosen one.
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
