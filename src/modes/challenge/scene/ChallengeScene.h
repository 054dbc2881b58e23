#pragma once

#include "modes/challenge/scene/ChallengeSceneUI.h"
#include "modes/challenge/scene/ChallengeSubScene.h"
#include "net/HostScene.h"

/// All of the challenge mode but the match itself: the list, the start of a match and its result.
class ChallengeScene : public HostScene<ChallengeScene, ChallengeSceneUI, SubScenes<ChallengeSubScene>> {
 public:
  bool OnBack() override { return sceneMgr.OnBack(); }
  bool OnMove(int) override { return true; }

  void RefreshList() { sceneMgr.currentSubScene()->RefreshList(); }
  /// Starts the match that has been set up.
  void OnMatchStart();

 protected:
  void OnStart() override;
};
