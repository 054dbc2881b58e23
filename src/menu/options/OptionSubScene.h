/*
 * Declares the tab types, whose order also indexes the toggles, captions and screens of
 * OptionSceneUI.
 */
#pragma once

#include "app/frame/SubScene.h"

class OptionScene;

GAME_ENUM(OptionSubSceneType, int, common, environment, staffroll, Max)

/// One tab of the options.
class OptionSubScene : public SubScene<OptionScene, OptionSubSceneType> {
 public:
  using SubScene::SubScene;
  void Exit() override;
};
