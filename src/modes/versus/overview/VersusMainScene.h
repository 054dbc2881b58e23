#pragma once

#include "modes/versus/lobby/VersusLobbyScene.h"

class VersusMainSceneUI;

/// The two ranked modes side by side: matches played by hand, and simulated ones.
class VersusMainScene : public VersusLobbyScene {
 public:
  explicit VersusMainScene(VersusScene& scene) : VersusLobbyScene(scene, Type::VersusMain) {}

  void Enter() override;
  void Refresh() override;

 private:
  void OnClickRankHistory(VersusInfo& info);
  static void OnClickMatchJoin(VersusInfo& info);
  void OnClickPrevResult(VersusInfo& info);

  Ref<VersusMainSceneUI> versusMainUI;
};
