#pragma once

#include "app/frame/SubScene.h"

class HomerunManager;
class HomerunScene;

GAME_ENUM(HomerunSubSceneType, int, HomerunMain, HomerunStart, HomerunResult, Max)

/// One part of the homerun scene, such as its lobby. A derived class that overrides `Exit` has to call the one here
/// last.
class HomerunSubScene : public SubScene<HomerunScene, HomerunSubSceneType> {
 public:
  HomerunSubScene(HomerunScene& scene, Type type);

  void Enter() override;
  /// Removes the sub-scene's screen.
  void Exit() override;

 protected:
  /// Asks the server how many free tickets the user has. While this sub-scene is shown, it asks again whenever the shop
  /// closes or a new day begins. On a new day it also asks for the week and its ranking, because a new week may have
  /// begun.
  static void AskForTickets();

  HomerunManager& homerunMgr;
};
