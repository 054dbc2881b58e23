#include "economy/shop/chain/ChainGoodsBoxUI.h"

#include "app/helpers/HiddenToday.h"
#include "app/text/TextUtility.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/chain/ChainGoodsListItemUI.h"
#include "economy/shop/product/ShopProductUI.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/ChainGoodsBoxUI", ChainGoodsBoxUI)

namespace {

constexpr const char* kHiddenKey = "ChainGoods";

void Buy(const Ptr<GoodsData>& goods) {
  constexpr StringId kBoughtOrOver{936350}, kNotYet{936335};
  const GoodsManager& shop = GoodsManager::Inst();
  int next = shop.chainGoodsPurchaseOrger();
  if (goods->order > next) return MessageUI::Active(kNotYet);
  if (goods->order < next || shop.chainGoods.expireTimer.isExpire()) return MessageUI::Active(kBoughtOrOver);
  PurchaseManager::Purchase(goods);
}

}  // namespace

void ChainGoodsBoxUI::Open() {
  if (!GoodsManager::Inst().IsExistGoodsList(GoodsCategory::Chain)) return;
  if (auto box = MainUI::ActiveUI<ChainGoodsBoxUI>(UI::ChainGoodsBoxUI, "Shop/ChainGoodsBoxUI")) box->Apply();
}

void ChainGoodsBoxUI::Refresh() {
  if (MainUI::IsActiveUI(UI::ChainGoodsBoxUI)) MainUI::GetUI<ChainGoodsBoxUI>(UI::ChainGoodsBoxUI)->Apply();
}

bool ChainGoodsBoxUI::IsTodayDisable() { return HiddenToday::Contains(kHiddenKey); }

void ChainGoodsBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_date, sv, grid, button_Disable);
  METHOD(OnClick_Disable);
}

void ChainGoodsBoxUI::Init() {
  grid->onFill = {this, [this](Object& row, int, int index) {
                    auto step = row.Get<ChainGoodsListItemUI>();
                    step->Apply(At(goods_, index), GoodsManager::Inst().chainGoodsPurchaseOrger(), Count(goods_));
                    step->dgGoodsClick = {this, &ChainGoodsBoxUI::OnClick_Goods};
                  }};
}

void ChainGoodsBoxUI::Apply() {
  goods_ = GoodsManager::Inst().GetGoodsList(GoodsCategory::Chain);
  if (goods_.empty()) return OnClose();
  UIUtil::SetActive(button_Disable, isCheckTodayDisable && !IsTodayDisable());
  grid->SetCount(Count(goods_));
  int bought = GoodsManager::Inst().chainGoods.purchaseCount;
  sv->ResetPosition();
  if (bought < Count(goods_)) grid->JumpTo(bought);
}

void ChainGoodsBoxUI::OnClick_Goods(const Ptr<GoodsData>& goods) { ShopProductUI::Open(goods, &Buy); }

void ChainGoodsBoxUI::OnUpdate() {
  constexpr StringId kTimeLeft{936336};
  TimeSpan left = std::max(TimeSpan(), GoodsManager::Inst().chainGoods.expireTimer.remainTime());
  UIUtil::SetLabel(label_date, Manage::Utility::GetStringFormat(kTimeLeft, GetSaleTimeText(left)));
}

void ChainGoodsBoxUI::OnClick_Disable() {
  HiddenToday::Add(kHiddenKey);
  OnClose();
}

void ChainGoodsBoxUI::OnClose() {
  PopupUI::OnClose();
  GoodsManager::Inst().RemoveGoods(GoodsCategory::Chain);
}
