#pragma once

#include "modes/homerun/scene/HomerunSubScene.h"

class HomerunResultSceneUI;

/// Reports the finished game to the server, and shows the result that it confirms.
class HomerunResultScene : public HomerunSubScene {
 public:
  explicit HomerunResultScene(HomerunScene& scene) : HomerunSubScene(scene, Type::HomerunResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh();

 private:
  void OnClickResultOK();

  Ref<HomerunResultSceneUI> homerunResultUI;
};
