#pragma once

#include "modes/challenge/scene/ChallengeSubScene.h"

class ChallengeMainUI;

/// The page with the list of challenges.
class ChallengeMainScene : public ChallengeSubScene {
 public:
  explicit ChallengeMainScene(ChallengeScene& scene) : ChallengeSubScene(scene, Type::Main) {}

  void Enter() override;
  void Exit() override;
  void RefreshList() override;

 private:
  Ref<ChallengeMainUI> ui;
};
