#pragma once

#include "modes/homerun/scene/HomerunSubScene.h"

class HomerunStartSceneUI;

/// The choices before a game of the home run race: the batter, the pitcher's hand and the buffs.
class HomerunStartScene : public HomerunSubScene {
 public:
  explicit HomerunStartScene(HomerunScene& scene) : HomerunSubScene(scene, Type::HomerunStart) {}

  void Enter() override;
  bool OnBack() override;

 private:
  void OnClickLineupCard(int uniqueID);
  void OnClickSelectBuff(int buffID, bool isOn);
  void OnClickStartGame();

  Ref<HomerunStartSceneUI> homerunStartUI;
};
