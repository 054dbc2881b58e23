/*
 * Leaving a page removes its screen, provided that the scene's UI exists.
 */
#include "modes/challenge/scene/ChallengeSubScene.h"

#include "modes/challenge/scene/ChallengeScene.h"

void ChallengeSubScene::Exit() {
  if (scene.sceneUI) scene.sceneUI->Remove(ToInt(sceneType));
}
