#include "modes/season/ending/SeasonResultScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonResultScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
