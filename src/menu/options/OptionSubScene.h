#pragma once

#include "app/frame/TSceneManager.h"

class OptionScene;
class OptionSceneUI;

GAME_ENUM(OptionSubSceneType, int, common, environment, staffroll, Max)

/// One tab of the options.
class OptionSubScene : public TSceneManager<OptionSubSceneType>::IScene, public Tracked {
 public:
  using Type = OptionSubSceneType;

  OptionSubScene(OptionScene& scene, Type type) : sceneType(type), scene(scene) {}

  bool isRootScene() const override { return false; }
  bool isBackScene() const override { return true; }

  void Enter() override;
  void Exit() override;

  const Type sceneType;

 protected:
  Ref<OptionSceneUI> sceneUI() const;

  OptionScene& scene;
};
