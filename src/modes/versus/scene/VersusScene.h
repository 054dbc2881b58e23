#pragma once

#include "modes/versus/scene/VersusSceneManager.h"
#include "modes/versus/scene/VersusSceneProtocol.h"
#include "modes/versus/scene/VersusSceneUI.h"
#include "net/HostScene.h"
#include "net/IConnectedScene.h"

/// The scene for everything in versus except the match itself: the lobbies, the room of a friendly match, the start and
/// the result.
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
  /// Ends whatever was under way. Shows the lobby for simulated matches if they are the current mode, else the one for
  /// matches played by hand.
  void ReturnToLobby();

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void AdjustScene();
  static void ShowBars();
};
