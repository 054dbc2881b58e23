#pragma once

#include "social/mail/scene/MailBoxSubScene.h"
#include "ui/boxes/NotOpenYet.h"

/// The item exchange as a tab of the mailbox scene.
// Partial: only the tab.
class ItemExchangeScene : public MailBoxSubScene {
 public:
  explicit ItemExchangeScene(MailBoxScene& scene) : MailBoxSubScene(scene, Type::Exchange) {}

  void Enter() override {
    MailBoxSubScene::Enter();
    ShowNotOpenYet();
  }
};
