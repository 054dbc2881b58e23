#include "team/growth/rankup/RankupItemBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/UpgradeUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "team/growth/rankup/RankUpMaterialCardItem.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("TeamManage/Upgrade/RankupItemBoxUI", RankupItemBoxUI)

namespace {
namespace Upgrading = TeamManage::Upgrade::Utility;
constexpr std::string_view kRankupItemBoxRefresh = "RankupItemBox";
}  // namespace

Ref<RankupItemBoxUI> RankupItemBoxUI::Open(const RankUpTerms& terms, int selectItemID, Callback<int> onClickOk) {
  auto box = MainUI::ActiveUI<RankupItemBoxUI>(UI::RankupItemBoxUI, "TeamManage/Upgrade/RankupItemBoxUI");
  if (!box) return {};
  box->terms_ = terms;
  box->selectItemID = selectItemID;
  box->onClickOk = std::move(onClickOk);
  box->ApplyItemList();
  return box;
}

void RankupItemBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(grid, itemTemplate);
  METHOD(OnClickOk);
  METHOD(OnClickMoveShop);
}

void RankupItemBoxUI::Init() {
  RefreshUI::Register(kRankupItemBoxRefresh, RefreshType::Shop_Close, {this, &RankupItemBoxUI::ApplyItemList});
}

void RankupItemBoxUI::Clear() { RefreshUI::Remove(kRankupItemBoxRefresh); }

void RankupItemBoxUI::ApplyItemList() {
  constexpr StringId kOverall{821202};
  auto items = ItemTBL::FindRows(&ItemTBLData::itemEffectCategory, ToInt(ITEM_EFFECT_CATEGORY::RankupMaterialItem));
  while (lstItemUI.size() < items.size()) lstItemUI.push_back(UIUtil::GetFromTemplate(grid, itemTemplate));
  for (int index = 0; const ItemTBLData* item : items) {
    const Ref<Object>& cell = lstItemUI[index++];
    Ref<RankUpMaterialCardItem> face = cell->GetInChildren<RankUpMaterialCardItem>();
    face->onClick = {this, &RankupItemBoxUI::OnClickItem};
    face->ApplyItem({item->uID, Upgrading::OwnedAmount(item->uID)}, terms_.BonusOfOverall(item->itemEffectValue));
    UIUtil::SetLabel(cell, "label_Overall", Manage::Utility::GetStringFormat(kOverall, item->itemEffectValue));
    cell->Find("go_Disable")->SetActive(!terms_.AcceptsItem(item->itemEffectValue));
    cell->Find("go_Select")->SetActive(item->uID == selectItemID);
  }
}

void RankupItemBoxUI::OnClickItem(int itemID) {
  constexpr StringId kNeedsBetterStone{926205}, kOfferStones{926206};
  if (!terms_.AcceptsItem(ItemTBL::Find(itemID)->itemEffectValue)) return MessageUI::Active(kNeedsBetterStone);
  if (Upgrading::OwnedAmount(itemID) < 1) return ShopPopUp::Offer(kOfferStones, GoodsCategory::Item);
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  selectItemID = itemID;
  ApplyItemList();
}

void RankupItemBoxUI::OnClickOk() {
  onClickOk(selectItemID);
  OnClose();
}

void RankupItemBoxUI::OnClickMoveShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
