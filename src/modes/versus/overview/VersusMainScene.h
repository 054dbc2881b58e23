#pragma once

#include "modes/versus/lobby/VersusLobbyScene.h"

class VersusMainSceneUI;

/// Both ranked modes side by side.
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
