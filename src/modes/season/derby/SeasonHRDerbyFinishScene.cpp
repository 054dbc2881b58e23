#include "modes/season/derby/SeasonHRDerbyFinishScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonHRDerbyFinishScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
