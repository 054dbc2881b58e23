#pragma once

#include "modes/turnversus/scene/TurnVersusSceneUI.h"
#include "net/HostScene.h"

/// The screens around the turns of a turn versus match: the lobby, the start of a new match and the result of a
/// finished one.
class TurnVersusScene : public HostScene<TurnVersusScene, TurnVersusSceneUI, TStateManager<TurnVersusSubScene::Type>> {
 public:
  bool OnBack() override { return subScene() && subScene()->OnBack(); }
  bool OnMove(int) override { return true; }

  void StateChange(TurnVersusSubScene::Type type) { sceneMgr.ChangeState(type, true); }
  Ptr<TurnVersusSubScene> subScene() const { return Shown<TurnVersusSubScene>(); }
  /// Starts the turn that has been set up.
  void OnMatchStart();

  /// The match whose opponent is being reminded; the server's answer doesn't name it.
  uint32_t pushedMatch = 0;

 protected:
  void OnStart() override;
};
