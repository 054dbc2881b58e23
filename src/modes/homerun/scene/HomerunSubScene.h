#pragma once

#include "app/frame/SubScene.h"

class HomerunManager;
class HomerunScene;

GAME_ENUM(HomerunSubSceneType, int, HomerunMain, HomerunStart, HomerunResult, Max)

/// One stage of the homerun scene. An `Exit` ends with this one's.
class HomerunSubScene : public SubScene<HomerunScene, HomerunSubSceneType> {
 public:
  HomerunSubScene(HomerunScene& scene, Type type);

  void Enter() override;
  /// Removes its screen.
  void Exit() override;

 protected:
  /// Now, and whenever the shop closes or a day begins while this stage lasts.
  static void AskForTickets();

  HomerunManager& homerunMgr;
};
