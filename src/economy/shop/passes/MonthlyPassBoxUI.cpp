#include "economy/shop/passes/MonthlyPassBoxUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/contents/PackageInfoUI.h"
#include "economy/shop/passes/MonthlyPassItemUI.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/World.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "net/SceneAnswer.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"
#include "user/passes/ChargeMonthTBL.h"

TEMPLATE("Shop/MonthlyPassBox", MonthlyPassBoxUI)

namespace {

bool IsPassRunning(int pass) {
  return std::ranges::any_of(UserBase::Inst().lstMonthlyData,
                             [&](const auto& held) { return held.monthlyPassID == pass && !held.timer.isExpire(); });
}

}  // namespace

void MonthlyPassBoxUI::Open() { GoodsManager::Inst().ShopOpen(&OnOpen); }

void MonthlyPassBoxUI::OnOpen() {
  if (auto box = MainUI::ActiveUI<MonthlyPassBoxUI>(UI::MonthlyPassBoxUI, "Shop/MonthlyPassBox")) box->Apply();
}

void MonthlyPassBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiScroll, uiGrid, item, label_PassDesc, label_PackageDesc, packageInfoUI, priceUI, withdrawalGroup);
  METHOD(OnClickBuy);
}

void MonthlyPassBoxUI::Apply() {
  for (const auto& former : std::exchange(lstMonthlyItem, {})) Destroy(former->object());
  for (const Ptr<GoodsData>& goods : GoodsManager::Inst().GetGoodsList(GoodsCategory::Monthly)) {
    const ChargeMonthData* pass = ChargeMonthTBL::GetData(goods->chargeTag);
    if (!pass) continue;
    auto cell = UIUtil::GetFromTemplate<MonthlyPassItemUI>(uiGrid->object(), item, true);
    cell->Apply(goods, *pass);
    cell->onClick_Item = {this, &MonthlyPassBoxUI::OnClickItem};
    lstMonthlyItem.push_back(cell);
  }
  withdrawalGroup->Show();
  uiScroll->ResetPosition();
  if (!lstMonthlyItem.empty()) OnClickItem(lstMonthlyItem.front()->tag);
}

void MonthlyPassBoxUI::OnClickItem(int tag) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  selectTag = tag;
  for (const auto& cell : lstMonthlyItem) {
    cell->Select(cell->tag == tag);
    if (cell->tag == tag && uiScroll->shouldMove()) uiScroll->ScrollTo(uiScroll->OffsetToCenter(cell->object()));
  }
  if (Ptr<GoodsData> goods = SelectedGoods()) ShowContents(goods);
}

Ptr<GoodsData> MonthlyPassBoxUI::SelectedGoods() const {
  return FirstOrEmpty(GoodsManager::Inst().GetGoodsList(GoodsCategory::Monthly),
                      [this](const auto& goods) { return goods->chargeTag == selectTag; });
}

void MonthlyPassBoxUI::ShowContents(const Ptr<GoodsData>& goods) {
  GoodsSlotData slot = AtOrEmpty(goods->slotData, 0);
  const RulePackageData* package = Manage::Utility::PackageForUserTeam(goods->itemUID);
  RulePackageData single{.lstDetailsItem = {{goods->itemUID, slot.saleCount}}};
  packageInfoUI->Apply(package ? package : &single, {slot.bonusItemUID, slot.bonusCount});
  const ItemTBLData* row = ItemTBL::GetData(goods->itemUID);
  UIUtil::SetLabel(label_PackageDesc, row ? row->itemDesc : StringId{});
  UIUtil::SetLabel(label_PassDesc, ChargeMonthTBL::GetData(selectTag)->desc);
  priceUI->Apply(goods);
}

void MonthlyPassBoxUI::OnClickBuy() {
  constexpr StringId kNotOnSale{936456}, kStillRunning{936378};
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Ptr<GoodsData> goods = SelectedGoods();
  if (!goods) return;
  if (IsPassRunning(selectTag)) return MessageUI::Active(kStillRunning);
  if (!goods->isPurchase) return MessageUI::Active(kNotOnSale);
  PurchaseManager::Purchase(goods);
  OnClose();
}

ANSWER_ANYWHERE(A_SHOP_MONTHLY_LIST) {
  Net::GProtocol::OnRecv_A_SHOP_MONTHLY_LIST(in);
  MonthlyPassBoxUI::Open();
}
