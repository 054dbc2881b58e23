#include "engine/layout/Template.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/loading/GameLoader.h"
#include "modes/turnversus/match/GameTurnVersusStartUI.h"
#include "tests/support/match/MatchScene.h"

using namespace Match;

namespace {

using TurnStartTest = MatchScene;

TEST_F(TurnStartTest, ShowsTheLastHalfInningAndWhoIsDueUp) {
  Start(PlayModuleType::Single);
  PlayUntil(StateType::PlayerStatusView);
  Instance::dataMgr->gameLoader = MakePtr<GameLoader>(GameLoader{.isContinue = true});
  match().gameInfo.gameScore->homeInningScore.SetScore(3, match().gameInfo.gameScore->homeScore = 2);
  match().EditInfo().SetInning(4);
  match().attackTeam->SetBattingOrder(8);
  match().defenseTeam->teamInfo->teamName = "Rivals";

  auto sceneUI = driver.Get<Component>("GamePlaySceneUI(Clone)");
  Instantiate(LoadTemplate("GamePlay/TurnVersusPlayUI"), sceneUI->object());
  auto start = driver.Get<GameTurnVersusStartUI>("TurnVersusPlayUI(Clone)/StartUI");
  for (const char* later : {"ResultUI", "TurnResultUI"})
    driver.Get<UIBase>(Format("TurnVersusPlayUI(Clone)/{0}", later))->SetActive(false);
  start->OnEnter(StateType::MatchInfo);
  driver.Wait(0.5f);
  SaveFrame("turn_start");
  for (const char* text : {"Bottom 3 · Rivals", "Runs scored: 2", "Top 4", "9. (0/0)", "2. (0/0)"}) {
    EXPECT_TRUE(driver.Sees(text)) << text;
  }

  match().ChangeInning(InningType::Bottom, true);
  start->OnEnter(StateType::MatchInfo);
  EXPECT_FALSE(start->isActive());
  match().ChangeInning(InningType::Top, true);
}

}  // namespace
