#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/offers/ChargeOfferUI.h"
#include "engine/scene/FieldList.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/DirectlyChargeBuyEventBoxUI", DirectlyChargeBuyEventBoxUI)

void DirectlyChargeBuyEventBoxUI::Open(SceneType scene, int subScene, Callback<> onEnd) {
  std::vector<DirectBannerData> list = BannerManager::Inst().GetGoodsList([=](const DirectBannerData& offer) {
    return AppMove::IsEqualScene(offer.openSceneCode, offer.openSceneSubCode, scene, subScene);
  });
  if (list.empty()) return onEnd();
  auto box = MainUI::ActiveUI<DirectlyChargeBuyEventBoxUI>(UI::DirectlyChargeBuyEventBoxUI,
                                                           "BoxUI/DirectlyChargeBuyEventBoxUI");
  if (!box) return;
  box->goods = OfferQueue(std::move(list));
  box->onEnd_ = std::move(onEnd);
  UIUtil::SetActive(box->settingUI, false);
  GoodsManager::Inst().ShopOpen({box.get(), &DirectlyChargeBuyEventBoxUI::OnOpen},
                                {box.get(), &DirectlyChargeBuyEventBoxUI::End});
}

void DirectlyChargeBuyEventBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(offerUI, settingUI, go_RemainGroup, label_RemainType, label_RemainValue);
  METHOD(OnClickDisable);
}

void DirectlyChargeBuyEventBoxUI::Init() {
  offerUI->onBuy = {this, &DirectlyChargeBuyEventBoxUI::OnClickBuy};
  GoodsManager::Inst().SetUpStore();
}

void DirectlyChargeBuyEventBoxUI::OnOpen() {
  UIUtil::SetActive(settingUI, true);
  ApplyNextGoods();
}

void DirectlyChargeBuyEventBoxUI::ApplyNextGoods() {
  if (!goods.Next([this](const DirectBannerData& offer) { return offerUI->Apply(offer); })) return End();
  SetRemain(*goods.current);
}

void DirectlyChargeBuyEventBoxUI::End() {
  SetActive(false);
  onEnd_.CallOnce();
}

void DirectlyChargeBuyEventBoxUI::SetRemain(const DirectBannerData& offer) {
  constexpr StringId kBought{905006}, kBoughtOf{905007}, kTimeLeft{905005};
  UIUtil::SetActive(go_RemainGroup, offer.isCounted() || isTimed());
  UIUtil::SetLabel(label_RemainType, isTimed() ? kTimeLeft : kBought);
  UIUtil::SetLabel(label_RemainValue,
                   isTimed() ? GetOfferTimeText(offer.expireTimer.remainTime())
                             : Manage::Utility::GetStringFormat(kBoughtOf, offer.remainCount, offer.remainMaxCount));
}

void DirectlyChargeBuyEventBoxUI::OnUpdate() {
  if (!isTimed()) return;
  goods.current->isExpire() ? OnClose() : SetRemain(*goods.current);
}

void DirectlyChargeBuyEventBoxUI::OnClickBuy() {
  SetActive(false);
  // The offer counts as bought only when the server has granted the payment.
  if (goods.current) BuyAtStore(goods.current->chargeID);
}

void DirectlyChargeBuyEventBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  ApplyNextGoods();
}

void DirectlyChargeBuyEventBoxUI::OnClickDisable() {
  if (goods.current) BannerManager::OnTodayDisiable(goods.current->uIDx);
  OnClose();
}
