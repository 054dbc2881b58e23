#pragma once

#include "app/frame/TStateManager.h"

class HomerunManager;
class HomerunScene;

/// One stage of the homerun scene. It lives as long as the scene; overrides enter the base first and leave it last.
class HomerunSubScene : public IState, public Tracked {
 public:
  NESTED_ENUM(Type, int, HomerunMain, HomerunStart, HomerunResult, Max)

  HomerunSubScene(HomerunScene& scene, Type sceneType);

  void Enter() override;
  /// Removes its screen.
  void Exit() override;
  /// True when it took the back key.
  virtual bool OnBack() = 0;

 protected:
  /// Now, and whenever the shop closes while this stage lasts.
  static void AskForTickets();

  HomerunScene& scene;
  HomerunManager& homerunMgr;
  const Type sceneType;
};
