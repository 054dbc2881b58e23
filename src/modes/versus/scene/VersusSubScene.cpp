/*
 * Logs the type of each sub-scene on entering and leaving it.
 */
#include "modes/versus/scene/VersusSubScene.h"

void VersusSubScene::Enter() {
  Log::Info("[VERSUS] sub.scene.{0} enter!", sceneType);
  SubScene::Enter();
}

void VersusSubScene::Exit() { Log::Info("[VERSUS] sub.scene.{0} exit!", sceneType); }
