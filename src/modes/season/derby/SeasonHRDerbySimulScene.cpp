#include "modes/season/derby/SeasonHRDerbySimulScene.h"

#include "ui/boxes/NotOpenYet.h"

void SeasonHRDerbySimulScene::Enter() {
  SeasonSubScene::Enter();
  ShowBars();
  ShowNotOpenYet();
}
