#include "economy/shop/offers/PresentOffers.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/ConditionalShopBoxUI.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"
#include "economy/shop/offers/OfferQueue.h"
#include "ui/notice/NoticeMarkManager.h"
#include "ui/screens/MainUI.h"

static Routine PresentAfterGuide(SceneType scene, int subScene) {
  // If the scene has a guide, the guide opens in this frame. The offers wait until it is closed.
  do co_await NextFrame{};
  while (MainUI::IsActiveUI(UI::GuideView));
  if (!MayPresent()) co_return;
  auto unlocked = [=] {
    if (scene == SceneType::MainMenuScene) ConditionalShopBoxUI::Open();
  };
  auto pictures = [=] { DirectChargeEventBoxUI::Open(scene, subScene, unlocked); };
  DirectlyChargeBuyEventBoxUI::Open(scene, subScene, pictures);
}

void PresentOffers(SceneType scene, int subScene) {
  constexpr const char* kOffers = "Offers";
  auto* place = dynamic_cast<Component*>(AppScene::scene());
  if (!place) return;
  place->Stop(kOffers);
  place->Start(PresentAfterGuide(scene, subScene), kOffers);
}

void PresentMenuOffers() {
  if (!NoticeMarkManager::Inst().GetActiveNoticeState(NoticeType::Attendance)) PresentOffers(SceneType::MainMenuScene);
}
