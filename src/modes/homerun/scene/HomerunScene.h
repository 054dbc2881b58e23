#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "modes/homerun/scene/HomerunSceneUI.h"
#include "net/HostScene.h"

/// All of the home run race but the game itself: the lobby, the choices before a game, and its result.
class HomerunScene : public HostScene<HomerunScene, HomerunSceneUI, TStateManager<Homerun::HomerunState>> {
 public:
  bool OnBack() override { return Shown<HomerunSubScene>() && Shown<HomerunSubScene>()->OnBack(); }
  bool OnMove(int) override { return true; }

  /// Notes the state in `HomerunManager`, and shows its sub-scene.
  void Go(Homerun::HomerunState state);

 protected:
  void OnStart() override;
  void OnDestroy() override;
};
