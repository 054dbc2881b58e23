/*
 * Supplies the season's part of the result pages: the titles, the two views and the reward. Init
 * finds the views and ties the result view's Next to OnNextPage, so it has to run before either
 * view is applied. The data is read from the season at each call, and nothing of the game is kept
 * here.
 */
#include "modes/season/aftergame/SeasonMatchResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/aftergame/SeasonMatchResultViewUI.h"
#include "modes/season/aftergame/SeasonMatchRewardViewUI.h"
#include "modes/season/play/AutoPlayer.h"

TEMPLATE("Season/SeasonMatchResultSceneUI", SeasonMatchResultSceneUI)

using Manage::Utility::GetString;

namespace {

// Outside the pennant race the series gives the name. Within it an all-star game has its own
// title, and a missing game falls back to the name for the user's match number.
std::string GameName() {
  constexpr StringId kAllStarGame{911810};
  using namespace Season::App::Utility;
  if (!season().isPennantRace()) return GetSeasonSeriesName(season().seriesType());
  Ptr<Season::MatchPlay> game = season().GetUserMatchPlay();
  return game && game->isAllStar ? GetString(kAllStarGame) : GetSeasonGameName(season().GetUserMatchNo());
}

// Quick play is tested first, so a quick game is labelled as such even if the play type is Relay.
StringId GetStringIDByPlayType() {
  constexpr StringId kQuick{910950}, kPlayed{910951}, kRelay{910952};
  return season().settings.playQuick()                            ? kQuick
         : season().settings.playType() == Match::PlayType::Relay ? kRelay
                                                                  : kPlayed;
}

}  // namespace

void SeasonMatchResultSceneUI::Init() {
  ResultPagesUI::Init();
  uiResultView = go_ResultView->Get<SeasonMatchResultViewUI>();
  uiRewardView = go_RewardView->Get<SeasonMatchRewardViewUI>();
  uiResultView->Init();
  uiResultView->onClickNext = {this, [this] { OnNextPage(); }};
}

void SeasonMatchResultSceneUI::ApplyTitle(MatchTopTitleUI& title) {
  constexpr StringId kRegularSeason{900422}, kPostseason{900423};
  title.ApplyMainTitle(GameName(), {});
  title.ApplySubTitle(GetString(season().isPennantRace() ? kRegularSeason : kPostseason),
                      GetString(GetStringIDByPlayType()));
}

bool SeasonMatchResultSceneUI::ApplyResultView() { return uiResultView->Apply(season()); }

void SeasonMatchResultSceneUI::ApplyRewardView() { uiRewardView->Apply(season()); }

// Null both when the user has no game and when the game carries no reward, so callers have to test
// it.
Ptr<Match::GameReward> SeasonMatchResultSceneUI::reward() const {
  Ptr<Season::MatchPlay> game = season().GetUserMatchPlay();
  return game ? game->matchReward : nullptr;
}

bool SeasonMatchResultSceneUI::isAutoPick() const { return Season::AutoPlayer::Inst().isPlaying(); }
