#include "economy/shop/product/ShopProductUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/product/Element_PriceSlot.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/ShopProductBox", ShopProductUI)

using namespace Manage::Utility;

Ref<ShopProductUI> ShopProductUI::Open(const Ptr<GoodsData>& data, OnBuy onClickBuy) {
  auto popup = MainUI::ActiveUI<ShopProductUI>(UI::ShopProductUI, "Shop/ShopProductBox");
  if (!popup) return {};
  popup->Apply(data);
  popup->onClickBuy_ = onClickBuy ? std::move(onClickBuy) : [](const auto& goods) { PurchaseManager::Purchase(goods); };
  return popup;
}

void ShopProductUI::Close() { MainUI::InactiveUI(UI::ShopProductUI); }

void ShopProductUI::Describe(Fields& f) {
  FIELDS(label_ItemName, label_Desc, label_Contents, label_Quetion, itemUI, slotList, group_Withdrawal);
  METHOD(OnClick_Buy);
  METHOD(OnClick_Cancel);
}

void ShopProductUI::Apply(const Ptr<GoodsData>& goods) {
  constexpr StringId kWantToBuy{936330};
  m_goodsData = goods;
  goods->selSlotIndex = 0;
  const ItemTBLData* item = GetItemData(goods->itemUID);
  if (!item) return Log::Error("Find Error Item UID : {0}", goods->itemUID);

  std::string name = GetItemName(goods->itemUID, 0, {.isLineBreak = true});
  UIUtil::SetLabel(label_ItemName, name);
  UIUtil::SetLabel(label_Desc, GoodsDesc(goods->itemUID));
  UIUtil::SetLabel(label_Contents, Replace(PackageListText(goods->itemUID), "\n", " · "));
  itemUI->Apply({goods->itemUID, 0}, false);
  for (int i = 0; i < Count(slotList); ++i) {
    slotList[i]->Apply(goods, i);
    slotList[i]->onClickSlot = {this, &ShopProductUI::OnClickSlot};
  }
  // The box asks whether to buy, unless it shows the notice about the right of withdrawal.
  group_Withdrawal->Show(goods->buyMethod == GoodsBuyMethod::Directly);
  bool isAsked = !group_Withdrawal->isActive();
  UIUtil::SetLabel(label_Quetion, isAsked ? Format("{0} {1}", name, GetString(kWantToBuy)) : "");
}

void ShopProductUI::OnClickSlot(int slotIndex) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  m_goodsData->selSlotIndex = slotIndex;
}

void ShopProductUI::OnClick_Buy() {
  constexpr StringId kLimitReached{936350};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (m_goodsData->isLimitReached()) return MessageUI::Active(kLimitReached, {.activeTime = 2});
  Ptr<GoodsData> goods = m_goodsData;
  Close();
  onClickBuy_(goods);
}
