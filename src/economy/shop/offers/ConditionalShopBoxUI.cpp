#include "economy/shop/offers/ConditionalShopBoxUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/ConditionalManager.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/offers/ChargeOfferUI.h"
#include "economy/shop/offers/OfferQueue.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("BoxUI/ConditionalShopBoxUI", ConditionalShopBoxUI)

void ConditionalShopBoxUI::Open() {
  if (!MayPresent() || !ConditionalManager::Inst().First()) return;
  auto box = MainUI::ActiveUI<ConditionalShopBoxUI>(UI::ConditionalShopBoxUI, "BoxUI/ConditionalShopBoxUI");
  if (!box) return;
  box->goodsInfo.reset();
  UIUtil::SetActive(box->settingUI, false);
  GoodsManager::Inst().ShopOpen({box.get(), &ConditionalShopBoxUI::OnOpen},
                                {box.get(), [box] { box->SetActive(false); }});
}

bool ConditionalShopBoxUI::CloseBox(int nItemUID) {
  constexpr StringId kBought{936384};
  if (!MainUI::IsActiveUI(UI::ConditionalShopBoxUI)) return false;
  auto box = MainUI::GetUI<ConditionalShopBoxUI>(UI::ConditionalShopBoxUI);
  if (!box->isClickOk || !box->goodsInfo || box->goodsInfo->itemID != nItemUID) return false;
  if (const ItemTBLData* item = ItemTBL::GetData(nItemUID))
    MessageUI::ActiveBriefly(Format("{0}\n{1}", item->GetItemName(), Text(kBought).str()));
  box->Dismiss();
  return true;
}

void ConditionalShopBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(offerUI, settingUI);
}

void ConditionalShopBoxUI::Init() {
  offerUI->onBuy = {this, &ConditionalShopBoxUI::OnClickBuy};
  GoodsManager::Inst().SetUpStore();
}

void ConditionalShopBoxUI::OnOpen() {
  UIUtil::SetActive(settingUI, true);
  ApplyNextGoods();
}

void ConditionalShopBoxUI::ApplyNextGoods() {
  ConditionalManager& manager = ConditionalManager::Inst();
  isClickOk = false;
  while (const ConditionalShopData* next = manager.First()) {
    goodsInfo = *next;
    isRunning = !goodsInfo->isExpire();
    if (isRunning && offerUI->Apply(*goodsInfo)) return;
    manager.Remove(goodsInfo->conditionalShopUID);
  }
  goodsInfo.reset();
  SetActive(false);
}

void ConditionalShopBoxUI::OnUpdate() {
  if (!goodsInfo || !isRunning || !goodsInfo->isExpire()) return;
  isRunning = false;
  OnClose();
}

void ConditionalShopBoxUI::OnClickBuy() {
  if (!goodsInfo) return;
  isClickOk = true;
  BuyAtStore(goodsInfo->chargeID);
}

void ConditionalShopBoxUI::OnClose() {
  constexpr StringId kGiveItUp{906001};
  AppSound::PlayUISound(UIEffectSound::Cancel);
  MessageBoxUI::Ask({.notiType = NotiType::Alert, .msg = kGiveItUp}, {this, &ConditionalShopBoxUI::Dismiss});
}

void ConditionalShopBoxUI::Dismiss() {
  if (goodsInfo) {
    ConditionalManager::Inst().Remove(goodsInfo->conditionalShopUID);
    Net::GProtocol::OnSend_N_SHOP_MISSION_POPUP_CLOSE(goodsInfo->conditionalShopUID);
  }
  ApplyNextGoods();
}
