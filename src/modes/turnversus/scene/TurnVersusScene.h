#pragma once

#include "modes/turnversus/scene/TurnVersusSceneProtocol.h"
#include "modes/turnversus/scene/TurnVersusSceneUI.h"

/// All of turn versus but the turn itself: the lobby, the start of a new match and the result of a finished one.
class TurnVersusScene : public Component, public IScene {
 public:
  bool OnBack() override { return subScene() && subScene()->OnBack(); }
  bool OnMove(int) override { return true; }

  void StateChange(TurnVersusSubScene::Type type) { sceneMgr.ChangeState(type, true); }
  Ptr<TurnVersusSubScene> subScene() const { return sceneMgr.currentObject().As<TurnVersusSubScene>(); }
  /// Hands the turn that has been set up to the match.
  void OnMatchStart();

  TurnVersusSceneProtocol sceneProtocol;
  Ref<TurnVersusSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnUpdate() override { sceneMgr.Update(); }
  void OnDestroy() override;

 private:
  TStateManager<TurnVersusSubScene::Type> sceneMgr;
};
