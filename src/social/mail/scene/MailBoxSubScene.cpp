#include "social/mail/scene/MailBoxSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"

void MailBoxSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  // The offers are the same for all tabs.
  DirectlyChargeBuyEventBoxUI::Open(SceneType::MailBoxScene, 0);
  DirectChargeEventBoxUI::Open(SceneType::MailBoxScene, 0);
}
