#include "economy/shop/offers/DirectChargeEventBoxUI.h"

#include "app/sound/AppSound.h"
#include "economy/events/BannerManager.h"
#include "engine/scene/FieldList.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/DirectlyChargeEventBoxUI", DirectChargeEventBoxUI)

void DirectChargeEventBoxUI::Open(SceneType scene, int subScene, Callback<> onEnd) {
  std::vector<BannerData> list = BannerManager::Inst().GetGoodsList([=](const BannerData& banner) {
    return AppMove::IsEqualScene(banner.openSceneCode, banner.openSceneSubCode, scene, subScene);
  });
  if (list.empty()) return onEnd();
  auto box = MainUI::ActiveUI<DirectChargeEventBoxUI>(UI::DirectChargeEventBox, "BoxUI/DirectlyChargeEventBoxUI");
  if (!box) return;
  box->goods = OfferQueue(std::move(list));
  box->onEnd_ = std::move(onEnd);
  box->ApplyNextGoods();
}

void DirectChargeEventBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(texture_Image);
  METHOD(OnClickBuy);
  METHOD(OnClickDisable);
}

void DirectChargeEventBoxUI::ApplyNextGoods() {
  bool isShown = goods.Next([this](const BannerData& banner) {
    Ptr<Texture> picture = banner.GetTexture();
    UIUtil::SetTexture(texture_Image, picture);
    return bool(picture);
  });
  if (isShown) return;
  SetActive(false);
  onEnd_.CallOnce();
}

void DirectChargeEventBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  ApplyNextGoods();
}

void DirectChargeEventBoxUI::OnClickBuy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  if (goods.current) AppMove::Action(goods.current->moveSceneCode, goods.current->moveSceneSubCode);
}

void DirectChargeEventBoxUI::OnClickDisable() {
  if (goods.current) BannerManager::OnTodayDisiable(goods.current->uIDx);
  OnClose();
}
