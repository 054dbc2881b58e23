#include "social/mail/scene/MailBoxSubScene.h"

#include "economy/shop/offers/PresentOffers.h"

void MailBoxSubScene::Enter() {
  SubScene::Enter();
  // The offers are the same for all tabs.
  PresentOffers(SceneType::MailBoxScene);
}
