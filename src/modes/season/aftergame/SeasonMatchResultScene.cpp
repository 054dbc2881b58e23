#include "modes/season/aftergame/SeasonMatchResultScene.h"

#include "modes/season/play/AutoPlayer.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/boxes/NotOpenYet.h"

void SeasonMatchResultScene::Enter() {
  SeasonSubScene::Enter();
  currentPage = Page::ResultView;
  SkipNotOpenYet();
}

void SeasonMatchResultScene::Execute() {
  if (!Season::AutoPlayer::Inst().isPlaying()) scene.OnNextRound(true);
}
