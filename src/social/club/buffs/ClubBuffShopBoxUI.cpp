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
  goods = product;
  slotIdx = -1;
  uiFrame->SetOKButtonName(StringId{970080});
  uiFrame->SetCancelButtonName(StringId{970097});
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
  Text objection = Objection();
  if (!objection.empty()) return MessageUI::Active(objection);
  Close();
  goods->selSlotIndex = slotIdx;
  ClubInterface::OnClubBuffBuy(*goods);
}

Text ClubBuffShopBoxUI::Objection() const {
  const Club::ClubBase& club = ClubManager::Inst().clubBase();
  if (slotIdx < 0) return StringId{970209};
  if (slotIdx > 0 && club.clubPoint() < At(goods->slotData, slotIdx).salePrice) return StringId{970210};
  if (!Club::Utility::IsAuth(ClubAuthority::isModifyBuff)) return StringId{970240};
  if (club.level < goods->clubLevel) return StringId{970185};
  return {};
}
