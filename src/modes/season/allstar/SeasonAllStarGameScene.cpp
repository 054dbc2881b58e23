#include "modes/season/allstar/SeasonAllStarGameScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonAllStarGameScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
