/*
 * Leads the user through the result pages of the season's current stage, then moves the season on.
 * `Enter` gets the list from `RunOf`, and `place` walks it through `OnNextPage` and `OnPrevPage`;
 * the page shown calls `OnNextPage` through the callback that `OnChangePage` hands over. After the
 * last page, `EndRun` looks at the stage again to choose what follows: the next round, this kind
 * of scene once more for the closing page, or the request that ends the season.
 */
#include "modes/season/ending/SeasonResultScene.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/ending/SeasonResultSceneUI.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "social/trophies/TrophyRewardResultBoxUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

using enum SeasonSeries;

/// The pages that are due once the current stage of the season, such as the pennant race, is over; none before that.
static std::vector<SeasonResultScene::Page> RunOf(const SeasonManager& season) {
  using enum SeasonResultScene::Page;
  // The order of each list is the order on screen; it need not follow the order of the enum.
  switch (season.seriesType()) {
    case PennantResult:
      return {GoldenGlove, BestCPReward, BestBatterAward, BestPitcherAward, PennantRaceMVP, PennantRaceReward};
    // The MVP page needs a stored Series_MVP award, so without one the run has one page instead of
    // two.
    case SeriesResult:
      if (!season.leaders.playerAwardMgr.GetPlayerAwardInfo(Season::PlayerAwardType::Series_MVP))
        return {PostSeasonReward};
      return {PostSeasonReward, PostSeasonMVP};
    case SeasonResult:
      return {SeasonFinal};
    default:
      return {};
  }
}

void SeasonResultScene::Enter() {
  SeasonSubScene::Enter();
  run = RunOf(seasonMgr());
  // Without a page, the user could neither go on nor leave.
  if (run.empty()) return SeasonScene::GiveUp();
  ShowBars();
  resultSceneUI = sceneUI().ActiveSeasonResultUI();
  // `resultSceneUI` has to be set by now, because `OnChangePage` shows nothing without it.
  OnChangePage(run[place = 0]);
  if (seasonMgr().seriesType() == SeriesResult) TrophyRewardResultBoxUI::OpenTrophyResultBox();
  MainBottomUI::SetBtnLock(true);
  MainTopUI::SetTopRightGroup(false);
  MainTopUI::SetGuideButton(false);
}

void SeasonResultScene::Exit() {
  // After an `Enter` that gave up there is no UI to deactivate, and the exchange keeps a second
  // `Exit` from doing it twice.
  if (std::exchange(resultSceneUI, nullptr)) sceneUI().InactiveSeasonResultUI();
  MainTopUI::RefreshMyMoney();
  MainBottomUI::SetBtnLock(false);
  MainTopUI::SetTopRightGroup(true);
}

bool SeasonResultScene::OnBack() {
  OnPrevPage();
  return true;
}

void SeasonResultScene::OnChangePage(Page page) {
  Log::Info("[SEASON] result page({0} > {1}) change!", currentPage, page);
  currentPage = page;
  if (resultSceneUI) resultSceneUI->ActivePage(page, {&scene, [this] { OnNextPage(); }});
}

void SeasonResultScene::OnNextPage() {
  // In the pennant race's run of six, `place` stops at 5: there is no index 6, so `EndRun` takes
  // over.
  if (HasIndex(run, place + 1)) return OnChangePage(run[++place]);
  EndRun();
}

void SeasonResultScene::OnPrevPage() {
  constexpr StringId kFirstPage{911101};
  if (HasIndex(run, place - 1)) return OnChangePage(run[--place]);
  MessageUI::Active(kFirstPage, {.activeTime = 1});
}

void SeasonResultScene::EndRun() {
  SeasonManager& season = seasonMgr();
  switch (season.seriesType()) {
    case PennantResult:
      return scene.OnNextRound(true);
    case SeriesResult:
      if (SeasonSeries next = season.seasonInfo.nextSeriesType; next != SeasonResult) LogMistake(Format("{0}", next));
      season.OnStatus(SeasonStatus::Result);
      // The stage has to change before `Go`, since the scene's `Enter` picks its pages by stage
      // and would otherwise show the post-season pages again.
      season.Reset(SeasonResult, 0, SeasonMatchStatus::Waiting);
      return scene.Go(Type::SeasonResult);
    case SeasonResult:
      season.OnStatus(SeasonStatus::Ending);
      return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_END());
    default:
      return;
  }
}
