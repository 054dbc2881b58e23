#pragma once

#include "crafting/monster/scene/MonsterSceneManager.h"
#include "net/HostScene.h"

class MonsterSceneUI;

/// Hosts the crafting of monster cards, as long as their event lasts.
class MonsterScene : public HostScene<MonsterScene, MonsterSceneUI, MonsterSceneManager> {
 public:
  /// Also enters the current place anew.
  void StateChange(MonsterSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  void Refresh();

 protected:
  void OnStart() override;
};
