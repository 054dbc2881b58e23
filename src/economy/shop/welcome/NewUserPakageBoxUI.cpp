/*
 * Opens a sales popup and builds one card for each product that it offers. `Open` hands
 * `OpenPopup` to `GoodsManager::ShopOpen` as a callback, and `OpenPopup` calls `Apply`, which
 * fills the grid anew. The cards report buy taps to `Purchase`, which leaves the payment to
 * `PurchaseManager`.
 */
#include "economy/shop/welcome/NewUserPakageBoxUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/welcome/NewUserPackage_Element.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/World.h"
#include "engine/ui/Grid.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Shop/NewUserPakageBoxUI", NewUserPakageBoxUI)

/// A package's `chargeTag` is the number of its picture. This box only sells those with picture 0 or 1.
static constexpr int kMostTag = 1;

void NewUserPakageBoxUI::Open() { GoodsManager::Inst().ShopOpen(&OpenPopup); }

void NewUserPakageBoxUI::OpenPopup() {
  if (auto box = MainUI::ActiveUI<NewUserPakageBoxUI>(UI::NewUserPakageBoxUI, "Shop/NewUserPakageBoxUI")) box->Apply();
}

void NewUserPakageBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(frame, grid_List, element, withdrawalGroup);
}

void NewUserPakageBoxUI::Apply() {
  constexpr StringId kWelcome{936380}, kWelcomeBack{936381}, kNothingOnSale{936390};
  frame->SetTitleString(UserBase::Inst().newDailyData.isNewUser() ? kWelcome : kWelcomeBack);
  withdrawalGroup->Show();
  // Cards from an earlier `Apply` would otherwise stay beside the new ones.
  for (const Ref<Object>& former : grid_List->object().childList()) Destroy(*former);
  std::vector<Ptr<GoodsData>> goods = GoodsManager::Inst().GetGoodsList(GoodsCategory::ComebackPakage);
  if (goods.empty()) {
    MessageUI::Active(kNothingOnSale);
    return OnClose();
  }
  std::erase_if(goods, [](const auto& one) { return one->chargeTag > kMostTag; });
  // The products share one row, so the count must follow the filter: tags 0, 1 and 3 leave two
  // products and two lanes. The lower bound keeps at least one lane.
  grid_List->lanes = std::max(1, Count(goods));
  for (const Ptr<GoodsData>& one : goods) {
    auto cell = UIUtil::GetFromTemplate<NewUserPackage_Element>(grid_List->object(), element, true);
    cell->Apply(one);
    cell->onClickBuy = {this, &NewUserPakageBoxUI::Purchase};
  }
}

void NewUserPakageBoxUI::Purchase(const Ptr<GoodsData>& goods) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The box closes only if a purchase has begun; after a refusal the user can still choose another
  // package.
  if (PurchaseManager::Purchase(goods)) SetActive(false);
}
