#pragma once

#include "app/frame/TSceneManager.h"
#include "crafting/scene/LegendSubSceneType.h"

class LegendScene;
class LegendSceneUI;

/// One of the places inside the crafting scene.
class LegendSubScene : public TSceneManager<LegendSubSceneType>::IScene, public Tracked {
 public:
  using Type = LegendSubSceneType;

  LegendSubScene(LegendScene& scene, Type type, bool isRoot, bool isBack)
      : scene(scene), sceneType(type), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }
  void Enter() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }

 protected:
  Ref<LegendSceneUI> sceneUI() const;

  LegendScene& scene;
  const Type sceneType;

 private:
  bool isRoot_, isBack_;
};
