#pragma once

#include "app/frame/SubScene.h"

class HomerunManager;
class HomerunScene;

GAME_ENUM(HomerunSubSceneType, int, HomerunMain, HomerunStart, HomerunResult, Max)

/// One part of the homerun scene, such as its lobby. An override of `Exit` calls this one at its end.
class HomerunSubScene : public SubScene<HomerunScene, HomerunSubSceneType> {
 public:
  HomerunSubScene(HomerunScene& scene, Type type);

  void Enter() override;
  /// Removes the sub-scene's screen.
  void Exit() override;

 protected:
  /// Asks for the free tickets, and does so again whenever the shop closes or a new day begins in this sub-scene. With
  /// a new day it also asks for the week, which may be a new one.
  static void AskForTickets();

  HomerunManager& homerunMgr;
};
