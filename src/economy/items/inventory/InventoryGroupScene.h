#pragma once

#include "social/mail/scene/MailBoxSubScene.h"
#include "ui/boxes/NotOpenYet.h"

/// The inventory as a tab of the mailbox scene.
// Partial: only the tab.
class InventoryGroupScene : public MailBoxSubScene {
 public:
  explicit InventoryGroupScene(MailBoxScene& scene) : MailBoxSubScene(scene, Type::Inventory) {}

  void Enter() override {
    MailBoxSubScene::Enter();
    ShowNotOpenYet();
  }
  /// The items have changed.
  void RefreshInven() { SkipNotOpenYet(); }
};
