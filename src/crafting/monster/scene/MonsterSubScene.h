#pragma once

#include "app/frame/TSceneManager.h"

class MonsterScene;
class MonsterSceneUI;

/// Links name these numbers.
GAME_ENUM(MonsterSubSceneType, int, Lobby, Manufacture, Max)

/// One of the places inside the monster scene.
class MonsterSubScene : public TSceneManager<MonsterSubSceneType>::IScene, public Tracked {
 public:
  using Type = MonsterSubSceneType;

  MonsterSubScene(MonsterScene& scene, Type type, bool isRoot, bool isBack)
      : scene(scene), sceneType(type), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }
  void Enter() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }
  /// After an answer.
  virtual void Apply() = 0;

 protected:
  Ref<MonsterSceneUI> sceneUI() const;

  MonsterScene& scene;
  const Type sceneType;

 private:
  bool isRoot_, isBack_;
};
