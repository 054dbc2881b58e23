#pragma once

#include "crafting/scene/LegendSceneManager.h"
#include "net/HostScene.h"

class LegendSceneUI;

/// Hosts the crafting of legends and top cards, and the user's own player.
class LegendScene : public HostScene<LegendScene, LegendSceneUI, LegendSceneManager> {
 public:
  /// Also enters the current place anew.
  void StateChange(LegendSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;

 protected:
  void OnStart() override;
};
