#pragma once

#include "modes/challenge/scene/ChallengeSceneUI.h"
#include "modes/challenge/scene/ChallengeSubScene.h"
#include "net/IProtocol.h"

using ChallengeSceneManager = SubScenes<ChallengeSubScene>;

/// All of the challenge mode but the match itself: the list, the start of a match and its result.
class ChallengeScene : public Component, public IScene {
 public:
  bool OnBack() override { return sceneMgr.OnBack(); }
  bool OnMove(int) override { return true; }

  void RefreshList() { sceneMgr.currentSubScene()->RefreshList(); }
  /// Hands the challenge that has been set up to the match.
  void OnMatchStart();

  ChallengeSceneManager sceneMgr;
  Ref<ChallengeSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnUpdate() override { sceneMgr.Update(); }
  void OnDestroy() override;

 private:
  SceneProtocol<ChallengeScene> sceneProtocol;
};
