/*
 * Shows a summary of the player who is being created, with the price, and keeps the caller's
 * callback for the user's consent. The texts are read from the manager's current player once, at
 * the opening, so a later change to him wouldn't appear in an open box. Nothing here changes the
 * player or spends money; that is left to the callback.
 */
#include "crafting/myplayer/creation/MyPlayerManufactureBoxUI.h"

#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "crafting/myplayer/Cost.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"
#include "engine/scene/FieldList.h"
#include "league/tables/TeamGroupTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerManufactureBoxUI", MyPlayerManufactureBoxUI)

void MyPlayerManufactureBoxUI::Open(int costType, int costValue, Callback<> onClickOK) {
  auto box = MainUI::ActiveUI<MyPlayerManufactureBoxUI>(UI::MyPlayerManufactureBoxUI,
                                                        "Legend/MyPlayer/MyPlayerManufactureBoxUI");
  // Without a box the callback is dropped, so the creation doesn't go on.
  if (!box) return;
  box->ApplyValue();
  ShowCost(box->sprite_Cost, box->label_Cost, costType, costValue);
  box->onOk = std::move(onClickOK);
}

void MyPlayerManufactureBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Name, label_Team, label_Position, label_FormTitle, label_Form, label_Tendency, label_Cost, sprite_Cost);
  // The class has no OnOk of its own, so this connects the button to the inherited one.
  METHOD(OnOk);
}

void MyPlayerManufactureBoxUI::ApplyValue() {
  constexpr StringId kDelivery{940538}, kStance{940539};
  const MyPlayerBase& player = *MyPlayerManager::Inst().myplayer;
  const TeamGroupData* club = TeamGroupTBL::GetData(player.playerBase->teamNo());
  const auto* tendency = MyPlayerPositionTendencyDataTBL::Get(player.position, player.tendencyType);
  UIUtil::SetLabel(label_Name, AsTyped(player.playerBase->fullName()));
  // If the table has no row for the club, the label is emptied, so it can't keshowing the club
  // from an earlier opening. The tendency below is treated the same way.
  UIUtil::SetLabel(label_Team, club ? Text(StringId{club->teamNameFullNo}) : Text(""));
  UIUtil::SetLabel(label_Position,
                   MyPlayerPositionDataTBL::GetChoiceStringID(MyPlayerPositionDataTBL::kPlaces, player.position,
                                                              player.positionOptionFromMyTBL));
  // The same rule and the same two strings as for FORM in GetTitleLabelString; change them
  // together.
  UIUtil::SetLabel(label_FormTitle, player.isPitcher() ? kDelivery : kStance);
  UIUtil::SetLabel(label_Form,
                   MyPlayerPositionFormDataTBL::GetChoiceStringID(player.position, player.playerFormSubSection));
  UIUtil::SetLabel(label_Tendency, tendency ? Text(tendency->stringNum) : Text(""));
}
