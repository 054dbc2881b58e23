#include "modes/season/derby/SeasonHRDerbyResultScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonHRDerbyResultScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
