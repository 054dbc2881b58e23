#pragma once

#include "app/frame/AppScene.h"

class ChallengeScene;

GAME_ENUM(ChallengePage, int, Main, MatchStart, MatchResult, Max)

/// One page of the challenge scene. It lives as long as the scene.
class ChallengeSubScene : public TSceneManager<ChallengePage>::IScene, public Tracked {
 public:
  using Type = ChallengePage;

  ChallengeSubScene(ChallengeScene& scene, Type sceneType) : scene(scene), sceneType(sceneType) {}

  bool isRootScene() const override { return false; }
  bool isBackScene() const override { return sceneType == Type::Main; }
  void Enter() override { AppScene::Change(ToInt(sceneType)); }
  /// Removes its screen.
  void Exit() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }
  virtual void RefreshList() {}

 protected:
  ChallengeScene& scene;
  const Type sceneType;
};
