#include "modes/season/ending/SeasonFinishScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonFinishScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
