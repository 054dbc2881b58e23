#include "modes/versus/scene/VersusSubScene.h"

#include "app/frame/AppScene.h"

void VersusSubScene::Enter() {
  Log::Info("[VERSUS] sub.scene.{0} enter!", sceneType);
  AppScene::Change(ToInt(sceneType));
}

void VersusSubScene::Exit() { Log::Info("[VERSUS] sub.scene.{0} exit!", sceneType); }
