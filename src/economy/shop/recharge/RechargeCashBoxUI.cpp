#include "economy/shop/recharge/RechargeCashBoxUI.h"

#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/product/ShopProductUI.h"
#include "economy/shop/tiles/ElementShop.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/RechargeCashBoxUI", RechargeCashBoxUI)

void RechargeCashBoxUI::Open() { GoodsManager::Inst().ShopOpen(&OpenPopup); }

void RechargeCashBoxUI::OpenPopup() {
  if (MainUI::ActiveUI<RechargeCashBoxUI>(UI::RechargeCashBoxUI, "BoxUI/RechargeCashBoxUI"))
    Net::GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Charge);
}

void RechargeCashBoxUI::RefreshList() {
  if (MainUI::IsActiveUI(UI::RechargeCashBoxUI)) MainUI::GetUI<RechargeCashBoxUI>(UI::RechargeCashBoxUI)->Apply();
}

void RechargeCashBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiScrollView, grid, withdrawalGroup);
}

void RechargeCashBoxUI::Init() {
  grid->onFill = {this, [this](Object& row, int, int index) {
                    auto tile = row.Get<ElementShop>();
                    tile->ApplyElementShop(At(goods_, index));
                    tile->onClick_ShopElement = [](const Ptr<GoodsData>& goods) { ShopProductUI::Open(goods); };
                  }};
  GoodsManager::Inst().SetUpStore();
}

void RechargeCashBoxUI::Apply() {
  goods_ = GoodsManager::Inst().GetGoodsList(GoodsCategory::Charge);
  grid->SetCount(Count(goods_));
  uiScrollView->ResetPosition();
  withdrawalGroup->Show();
}
