#include "modes/season/postseason/SeriesFinishScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeriesFinishScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
