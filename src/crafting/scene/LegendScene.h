#pragma once

#include "crafting/scene/LegendSceneManager.h"
#include "net/HostScene.h"

class LegendSceneUI;

/// The scene for crafting legend cards and top cards, and for the players that users create.
class LegendScene : public HostScene<LegendScene, LegendSceneUI, LegendSceneManager> {
 public:
  /// Changes to that sub-scene; if the user is already there, it starts again.
  void StateChange(LegendSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;

 protected:
  void OnStart() override;
};
