#include "modes/results/TestMatchResultUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/ui/Toggle.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/results/MatchPlayerRecordListUI.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "modes/results/MatchTopTitleUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/TestMatchResultUI", TestMatchResultUI)

namespace {

using Tap = MatchRecordTapUI::Tap;
constexpr StringId kTitle{817200}, kHighlights{817201}, kExhibition{817202};

}  // namespace

void TestMatchResultUI::Open(Ptr<Match::DataManager> finishedMatch, Callback<> onLeave) {
  Ref<TestMatchResultUI> screen = MainUI::ActiveUI<TestMatchResultUI>(UI::TempScene, "Match/TestMatchResultUI");
  screen->match = std::move(finishedMatch);
  screen->onLeave = std::move(onLeave);
  screen->ApplySummary();
  screen->uiTabs->Apply(Tap::Match);
  screen->ShowPage(Tap::Match);
}

void TestMatchResultUI::Describe(Fields& f) {
  MatchResultGroupUI::Describe(f);
  FIELDS(uiTitle, uiTabs, go_Summary, go_Sides, uiPitchers, uiBatters, toggle_Away, toggle_Home);
  METHOD(OnClickSide);
  METHOD(OnClickOk);
}

void TestMatchResultUI::Init() {
  MatchResultGroupUI::Init();
  uiTabs->onClickTap = {this, &TestMatchResultUI::ShowPage};
}

void TestMatchResultUI::ApplySummary() {
  using namespace Manage::Utility;
  const Match::TeamInfo &away = *match->teamMgr->awayTeam(), &home = *match->teamMgr->homeTeam();
  const Match::GameResult& result = *match->gameResult;
  bool isHome = home.isUserTeam();

  uiTitle->ApplyMainTitle(GetString(kTitle), {});
  uiTitle->ApplySubTitle(GetString(kExhibition), GetStadiumName(match->setInfo.stadiumID));
  groupResultBoard.uiObject->Apply(away, home, *result.gameScore);
  groupScoreBoard.uiObject->Apply(away, home, *result.gameScore);
  groupPitcherRec.uiObject->Apply(result, isHome);
  groupMyTeamRec.uiObject->Apply(kHighlights, isHome ? *result.homeTeamRecord : *result.awayTeamRecord);

  toggle_Away->object().Get<Unit::TeamInfoUI>()->Apply(away);
  toggle_Home->object().Get<Unit::TeamInfoUI>()->Apply(home);
  (isHome ? toggle_Home : toggle_Away)->Set(true);
}

void TestMatchResultUI::ApplyBoxScore() {
  const Match::GameResult& result = *match->gameResult;
  const TeamRecord& team = toggle_Home->value() ? *result.homeTeamRecord : *result.awayTeamRecord;
  for (const auto& list : {uiPitchers, uiBatters}) {
    if (!list->isActive()) continue;
    list->Init();
    list->ApplyTeam(team);
  }
}

void TestMatchResultUI::ShowPage(Tap page) {
  go_Summary->SetActive(page == Tap::Match);
  go_Sides->SetActive(page != Tap::Match);
  uiPitchers->SetActive(page == Tap::Pitcher);
  uiBatters->SetActive(page == Tap::Batter);
  ApplyBoxScore();
}

void TestMatchResultUI::OnClickSide() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ApplyBoxScore();
}

void TestMatchResultUI::OnClickOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::exchange(onLeave, nullptr)();
}

bool TestMatchResultUI::Shuts() {
  OnClickOk();
  return true;
}
