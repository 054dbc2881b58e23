#pragma once

#include "app/frame/SubScene.h"

class MailBoxScene;

GAME_ENUM(MailBoxSubSceneType, int, Mail, Inventory, Exchange, Max)

/// One of the mailbox scene's tabs.
class MailBoxSubScene : public SubScene<MailBoxScene, MailBoxSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
