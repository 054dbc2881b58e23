#include "social/mail/inventory/CardPackSelectTeamBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "economy/packs/players/SelectTeamListUI.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("MailBox/CardPackSelectTeamBoxUI", CardPackSelectTeamBoxUI)

using namespace Manage::Utility;

Ref<CardPackSelectTeamBoxUI> CardPackSelectTeamBoxUI::Open(int itemID, int teamNO, Callback<int> onOK) {
  auto box = MainUI::ActiveUI<CardPackSelectTeamBoxUI>(UI::CardPackSelectTeamBoxUI, "MailBox/CardPackSelectTeamBoxUI");
  if (!box) return {};
  box->onClickOK = std::move(onOK);
  box->Apply(itemID, teamNO);
  return box;
}

void CardPackSelectTeamBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiBoxFrame, teamSelector, itemUI, label_ItemName, label_Desc, btn_PlayerList);
  METHOD(OnClickPlayerList);
  METHOD(OnOk);
}

void CardPackSelectTeamBoxUI::Init() { teamSelector->onChange = {this, &CardPackSelectTeamBoxUI::OnChangeData}; }

void CardPackSelectTeamBoxUI::Apply(int itemID, int teamNO) {
  constexpr StringId kChooseClub{836505};
  useItemID = itemID;
  const ItemTBLData* pack = ItemTBL::Find(itemID);
  uiBoxFrame->SetTitleString(pack ? GetItemName(itemID, 0, {.isLineBreak = true}) : GetString(kChooseClub));
  teamSelector->SetTeamList(itemID, teamNO);
}

void CardPackSelectTeamBoxUI::OnChangeData(const RuleTeamItemData* team) {
  selTeamNO = team->teamNO;
  const ItemTBLData* item = ItemTBL::Find(team->itemID);
  itemUI->Apply({team->itemID, 0}, false);
  UIUtil::SetLabel(label_ItemName, GetItemName(team->itemID, 0));
  UIUtil::SetLabel(label_Desc, item ? Text(item->itemDesc) : Text());
  UIUtil::SetActive(btn_PlayerList, PackagePlayerListBoxUI::HasList(team->itemID));
}

void CardPackSelectTeamBoxUI::OnClickPlayerList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(useItemID, selTeamNO, {this, [this](const RuleTeamItemData* team) {
                                                        if (team) teamSelector->SetTeamList(useItemID, team->teamNO);
                                                      }});
}

void CardPackSelectTeamBoxUI::OnOk() {
  PopupUI::OnOk();
  onClickOK(selTeamNO);
}
