#pragma once

#include "app/frame/TSceneManager.h"

class PlayerRecruitScene;

GAME_ENUM(PlayerRecruitSubSceneType, int, Lobby, Auction, Scout, PlayerPiece, Max)

/// One of the places inside the recruit scene.
class PlayerRecruitSubScene : public TSceneManager<PlayerRecruitSubSceneType>::IScene, public Tracked {
 public:
  using Type = PlayerRecruitSubSceneType;

  PlayerRecruitSubScene(PlayerRecruitScene& scene, Type type, bool isRoot, bool isBack)
      : sceneType(type), scene(scene), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }

  void Enter() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }

  const Type sceneType;

 protected:
  PlayerRecruitScene& scene;

 private:
  bool isRoot_, isBack_;
};
