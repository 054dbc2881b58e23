/*
 * Creates one object for each season stage that has something to show and files it in the state
 * manager under the object's own `sceneType`. `SeasonScene::Go` later picks a stage by that key
 * alone. All the objects get the same scene, through which they reach its UI, so the scene has to
 * outlive them.
 */
#include "modes/season/scene/SeasonSceneManager.h"

#include "modes/season/aftergame/SeasonMatchResultScene.h"
#include "modes/season/allstar/SeasonAllStarGameScene.h"
#include "modes/season/create/SeasonCreateScene.h"
#include "modes/season/derby/SeasonHRDerbyFinishScene.h"
#include "modes/season/derby/SeasonHRDerbyResultScene.h"
#include "modes/season/derby/SeasonHRDerbySimulScene.h"
#include "modes/season/ending/SeasonFinishScene.h"
#include "modes/season/ending/SeasonResultScene.h"
#include "modes/season/home/SeasonMainScene.h"
#include "modes/season/postseason/SeriesFinishScene.h"
#include "modes/season/scene/SeasonLoadScene.h"
#include "modes/season/scene/SeasonMatchFinishScene.h"
#include "modes/season/scene/SeasonMatchSimulScene.h"

void SeasonSceneManager::Initialize(SeasonScene& scene) {
  const Ptr<SeasonSubScene> subScenes[] = {
      MakePtr<SeasonCreateScene>(scene),        MakePtr<SeasonFinishScene>(scene),
      MakePtr<SeasonResultScene>(scene),        MakePtr<SeasonMainScene>(scene),
      MakePtr<SeasonLoadScene>(scene),          MakePtr<SeriesFinishScene>(scene),
      MakePtr<SeasonMatchSimulScene>(scene),    MakePtr<SeasonMatchFinishScene>(scene),
      MakePtr<SeasonMatchResultScene>(scene),   MakePtr<SeasonHRDerbySimulScene>(scene),
      MakePtr<SeasonHRDerbyFinishScene>(scene), MakePtr<SeasonHRDerbyResultScene>(scene),
      MakePtr<SeasonAllStarGameScene>(scene),
  };
  // The key comes from the object, so the order of the array doesn't matter. `MatchStart` and
  // `HRDerbyStart` get no entry: 15 types, 13 objects.
  for (const Ptr<SeasonSubScene>& subScene : subScenes) Add(subScene->sceneType, subScene);
}
