#include "social/mail/scene/MailBoxSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/PresentOffers.h"

void MailBoxSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  // The offers are the same for all tabs.
  PresentOffers(SceneType::MailBoxScene);
}
