#include "economy/shop/offers/PresentOffers.h"

#include "economy/shop/offers/ConditionalShopBoxUI.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"
#include "economy/shop/offers/OfferQueue.h"

void PresentOffers(SceneType scene, int subScene) {
  if (!MayPresent()) return;
  auto unlocked = [=] {
    if (scene == SceneType::MainMenuScene) ConditionalShopBoxUI::Open();
  };
  auto pictures = [=] { DirectChargeEventBoxUI::Open(scene, subScene, unlocked); };
  DirectlyChargeBuyEventBoxUI::Open(scene, subScene, pictures);
}
