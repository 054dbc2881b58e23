/*
 * Shows the offer of today's players as a single tile and opens their box on a click. Apply fills
 * in the price, the bonus and the event mark. The changing cards don't depend on it: their routine
 * starts when the tile is enabled and reads the shared list.
 */
#include "economy/shop/today/TodayPlayerCardUI.h"

#include "app/sound/AppSound.h"
#include "cards/widgets/FrontCardItem.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/today/TodayPlayerBoxUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Tween.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/TodayPlayerCardUI", TodayPlayerCardUI)

void TodayPlayerCardUI::Describe(Fields& f) {
  FIELDS(cardUI, priceUI, label_Mileage, go_EventGroup);
  METHOD(OnClickGoods);
}

void TodayPlayerCardUI::Apply(const Ptr<GoodsData>& newGoods) {
  goods = newGoods;
  cardUI->SetEnableCollider(false);
  const GoodsManager& shop = GoodsManager::Inst();
  priceUI->Apply(goods);
  UIUtil::SetLabel(label_Mileage, BonusMileageText(AtOrEmpty(goods->slotData, 0)));
  UIUtil::SetActive(go_EventGroup, shop.isFixedPlayerEvt || shop.todayPlayerEvtPer != 0);
}

Routine TodayPlayerCardUI::TurnCards() {
  constexpr float kShown = 2.5f, kFade = 0.35f;
  for (int i = 0;; ++i) {
    // The players may have been replaced meanwhile.
    const std::vector<TodayPlayerInfo>& offers = GoodsManager::Inst().todayPlayerList;
    // The index wraps round: with 3 offers, round 4 shows offer 1. An empty list would divide by
    // zero here, so the previous card stays.
    if (!offers.empty()) cardUI->Apply(offers[i % Count(offers)].playerBase);
    TweenAlpha::Begin(cardUI->object(), kFade, 1);
    co_await RealSeconds{kShown};
    TweenAlpha::Begin(cardUI->object(), kFade, 0);
    // The card must have faded out before the next round swaps it.
    co_await RealSeconds{kFade};
  }
}

void TodayPlayerCardUI::OnClickGoods() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  TodayPlayerBoxUI::Open(goods);
}
