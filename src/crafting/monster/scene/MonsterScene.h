#pragma once

#include "app/frame/IScene.h"
#include "crafting/monster/scene/MonsterSceneManager.h"
#include "net/IProtocol.h"

class MonsterSceneUI;

/// Hosts the crafting of monster cards, as long as their event lasts.
class MonsterScene : public Component, public IScene {
 public:
  /// Also enters the current place anew.
  void StateChange(MonsterSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  void Refresh();

  Ref<MonsterSceneUI> sceneUI;
  MonsterSceneManager sceneMgr;
  SceneProtocol<MonsterScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};
