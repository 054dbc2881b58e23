#include "social/club/buffs/ClubBuffShopBoxUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/buffs/ClubBuffListItemUI.h"
#include "social/club/buffs/ClubClickListItemUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Club/BoxUI/ClubBuffShopBoxUI", ClubBuffShopBoxUI)

Ref<ClubBuffShopBoxUI> ClubBuffShopBoxUI::Open(const Ptr<GoodsData>& goods) {
  auto box = MainUI::ActiveUI<ClubBuffShopBoxUI>(UI::ClubBuffShopBoxUI, "Club/BoxUI/ClubBuffShopBoxUI");
  if (box) box->Apply(goods);
  return box;
}

void ClubBuffShopBoxUI::Close() { MainUI::InactiveUI(UI::ClubBuffShopBoxUI); }

void ClubBuffShopBoxUI::Describe(Fields& f) {
  FIELDS(uiFrame, uiBuffInfo, uiSlotItem);
  METHOD(OnClickBuy);
  METHOD(OnClickClose);
}

bool ClubBuffShopBoxUI::Shuts() {
  Close();
  return true;
}

void ClubBuffShopBoxUI::Apply(const Ptr<GoodsData>& product) {
  constexpr StringId kBuy{970080}, kCancel{970097};
  goods = product;
  slotIdx = -1;
  uiFrame->SetOKButtonName(kBuy);
  uiFrame->SetCancelButtonName(kCancel);
  uiBuffInfo->Apply(goods, true);
  for (int index = 0; const Ref<ClubClickListItemUI>& item : uiSlotItem) {
    bool isSold = HasIndex(goods->slotData, index) && goods->slotData[index].saleCount > 0;
    item->SetActive(isSold);
    if (isSold) item->Apply(goods->slotData[index]);
    item->onClickItem = {this, [this, index] { slotIdx = index; }};
    ++index;
  }
}

void ClubBuffShopBoxUI::OnClickBuy() {
  Close();
  Text objection = Objection();
  if (!objection.empty()) return MessageUI::Active(objection);
  goods->selSlotIndex = slotIdx;
  ClubInterface::OnClubBuffBuy(*goods);
}

Text ClubBuffShopBoxUI::Objection() const {
  constexpr StringId kChooseAmount{970209}, kTooFewPoints{970210}, kMayNotBuy{970240}, kLevelTooLow{970185};
  const Club::ClubBase& club = ClubManager::Inst().clubBase();
  if (slotIdx < 0) return kChooseAmount;
  if (slotIdx > 0 && club.clubPoint() < At(goods->slotData, slotIdx).salePrice) return kTooFewPoints;
  if (!Club::Utility::IsAuth(ClubAuthority::isModifyBuff)) return kMayNotBuy;
  if (club.level < goods->clubLevel) return kLevelTooLow;
  return {};
}
