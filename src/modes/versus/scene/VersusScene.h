#pragma once

#include "modes/versus/scene/VersusSceneManager.h"
#include "modes/versus/scene/VersusSceneProtocol.h"
#include "modes/versus/scene/VersusSceneUI.h"
#include "net/HostScene.h"
#include "net/IConnectedScene.h"

/// All of versus but the match itself: the lobbies, the room of a friendly match, the start and the result.
class VersusScene : public HostScene<VersusScene, VersusSceneUI, VersusSceneManager, VersusSceneProtocol>,
                    public IConnectedScene {
 public:
  /// Null while another scene is shown.
  static VersusScene* current();

  bool OnBack() override { return Shown<VersusSubScene>() && Shown<VersusSubScene>()->OnBack(); }
  /// Follows a link to a sub-scene; that only works from one ranked mode to the other.
  bool OnMove(int subScene) override;
  void OnReconnected() override;

  void RefreshUI();
  /// Ends whatever was under way and shows the current ranked mode, or else the action mode.
  void ReturnToLobby();

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void AdjustScene();
  static void ShowBars();
};
