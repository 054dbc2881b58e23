#pragma once

#include "app/frame/TStateManager.h"

class MailBoxScene;

GAME_ENUM(MailBoxSubSceneType, int, Mail, Inventory, Exchange, Max)

/// One of the mailbox scene's tabs.
class MailBoxSubScene : public IState, public Tracked {
 public:
  using Type = MailBoxSubSceneType;

  MailBoxSubScene(MailBoxScene& scene, Type type) : sceneType(type), scene(scene) {}

  /// Each tab calls it first: notes the tab for the way back, and shows the offers of the mailbox.
  void Enter() override;

  const Type sceneType;

 protected:
  MailBoxScene& scene;
};
