#pragma once

#include "crafting/monster/scene/MonsterSceneManager.h"
#include "net/HostScene.h"

class MonsterSceneUI;

/// The scene for crafting monster cards, which only opens during their event.
class MonsterScene : public HostScene<MonsterScene, MonsterSceneUI, MonsterSceneManager> {
 public:
  /// Changes to that sub-scene; if the user is already there, it starts again.
  void StateChange(MonsterSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  void Refresh();

 protected:
  void OnStart() override;
};
