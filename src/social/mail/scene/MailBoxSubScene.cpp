#include "social/mail/scene/MailBoxSubScene.h"

#include "economy/shop/offers/PresentOffers.h"

void MailBoxSubScene::Enter() {
  SubScene::Enter();
  // Shows the offers for the mailbox, which are the same for all tabs.
  PresentOffers(SceneType::MailBoxScene);
}
