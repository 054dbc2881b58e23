#pragma once

#include "modes/homerun/scene/HomerunSubScene.h"

class HomerunMainSceneUI;

/// The lobby: the week's ranking, and the button to the choices before a game.
class HomerunMainScene : public HomerunSubScene {
 public:
  explicit HomerunMainScene(HomerunScene& scene) : HomerunSubScene(scene, Type::HomerunMain) {}

  void Enter() override;
  bool OnBack() override;
  void ApplyMainUI();

 private:
  void OnClickRankRewardInfo();
  void OnClickSelectPlayer();

  Ref<HomerunMainSceneUI> homerunMainUI;
};
