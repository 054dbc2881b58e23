#include "tests/support/season/SeasonRoad.h"

#include "app/frame/AppScene.h"
#include "engine/ui/Button.h"
#include "menu/lobby/GameModeSelectUI.h"
#include "standin/season/Seasons.h"
#include "ui/boxes/MessageUI.h"

SeasonRoad::SeasonRoad() {
  SignIn();
  UntilAnswered();
  season.settings.ApplyQuickCount(1);
  season.settings.ApplySimulCount(1);
}

StandIn::RunningSeason& SeasonRoad::kept() { return peers.user.Of<StandIn::Seasons>().current; }

void SeasonRoad::EnterSeason() {
  TapMode(GameModeSelectUI::BTN::Season);
  UntilScene(SceneType::SeasonScene);
}

void SeasonRoad::StartSeason(int level) {
  EnterSeason();
  UntilIn(SubScene::SeasonCreate);
  if (driver.IsShown("sprite_GredeIcon")) driver.Back();
  while (driver.Get<Button>("Btn_Easier")->enabled()) driver.Tap("Btn_Easier");
  for (int step = 1; step < level; ++step) driver.Tap("Btn_Harder");
  Open("button_Create");
  driver.Tap("Btn_Ok");
  UntilIn(SubScene::SeasonMain);
}

void SeasonRoad::StartGame(std::string_view way) {
  Open("Btn_Start");
  driver.Tap(std::string(way));
  driver.Tap("go_BtnOk");
}

void SeasonRoad::QuickPlay() {
  StartGame(kQuick);
  Until([] { return !IsIn(SubScene::SeasonMain); }, "the game");
  UntilAnswered();
  if (IsIn(SubScene::MatchResult)) SeasonScene::Current()->OnNextRound(true);
  UntilIn(SubScene::SeasonMain);
}

void SeasonRoad::UntilIn(SubScene subScene) {
  Until([&] { return IsIn(subScene); }, NameOf(subScene));
  UntilAnswered();
  MessageUI::Break();
  Frames();
}

void SeasonRoad::Open(const std::string& button) {
  constexpr int kPopIn = 20;
  driver.Tap(button);
  UntilAnswered();
  Frames(kPopIn);
}
