/*
 * Fills the first page after a game from the user's finished game and decides where its buttons
 * lead. Apply keeps the game, the user's MVP and the round number, which the click handlers use
 * later, so it must have returned true before a click. The list of other games is not kept but
 * gathered again from the season when needed. Next leads either through the MVP box or straight to
 * onClickNext.
 */
#include "modes/season/aftergame/SeasonMatchResultViewUI.h"

#include "app/frame/Config.h"
#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/layout/Template.h"
#include "engine/ui/Button.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "modes/results/SeasonMatchRecordBoxUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/aftergame/SeasonMatchOtherRecordBoxUI.h"
#include "modes/season/aftergame/SeasonMatchResultMVPBoxUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/AfterGame/ResultView", SeasonMatchResultViewUI)

using namespace Manage::Utility;

namespace {

Ptr<PlayerBase> CardOf(const Ptr<IRecord>& record, const Match::TeamInfo& team) {
  // The id alone might find a card in the wrong team, because both may field a card of the same player.
  if (!record || record->teamID != team.teamID) return nullptr;
  return team.FindPlayer(record->isMyPlayer ? record->uID : record->subID);
}

// An unknown club counts as being in no league, so its games are left out of the list.
bool IsInLeague(int teamID, int league) {
  const TeamGroupData* club = GetTeamGroupData(GetTeamNoFromTeamID(teamID));
  return club && club->teamLeague == league;
}

/// The round's other games whose home team plays in the user's league.
std::vector<Ptr<Season::MatchPlay>> OtherGames(const SeasonManager& season) {
  return Those(season.GetMatchPlaying()->roundMatches, [&](const Ptr<Season::MatchPlay>& other) {
    return !other->isUserMatch() && other->IsExitsResult() && IsInLeague(other->homeTeamID(), season.userTeamLeague());
  });
}

std::string FullName(int teamID) {
  using namespace UnitEnum;
  return GetTeamNameFromID(teamID, Config::isQSL() ? Language::English : Language::Korean, Length::Full);
}

}  // namespace

void SeasonMatchResultViewUI::Describe(Fields& f) {
  MatchResultGroupUI::Describe(f);
  FIELD(Btn_OtherGames);
  METHOD(OnClickOtherMatchRecord);
  METHOD(OnClickGameRecord);
  METHOD(OnClickNext);
}

bool SeasonMatchResultViewUI::isHome() const { return game->homeTeam->isUserTeam(); }

bool SeasonMatchResultViewUI::Apply(const SeasonManager& seasonMgr) {
  constexpr StringId kHighlights{911315};
  game = seasonMgr.GetUserMatchPlay();
  bool hasResult = game && game->IsExitsResult();
  if (!hasResult || !game->awayTeam || !game->homeTeam) {
    // The letter tells the two failures apart: "a" means there is no game or no result, "b" that a
    // result exists but a team is missing.
    Log::Error("!!!--ERROR--!!! [SEASON] match({0}) result view.", hasResult ? "b" : "a");
    return false;
  }
  const Match::GameResult& result = game->matchResult;
  groupResultBoard.uiObject->Apply(*game->awayTeam, *game->homeTeam, *result.gameScore);
  groupScoreBoard.uiObject->Apply(*game->awayTeam, *game->homeTeam, *result.gameScore);
  groupPitcherRec.uiObject->Apply(result, isHome());
  groupMyTeamRec.uiObject->Apply(kHighlights, isHome() ? *result.homeTeamRecord : *result.awayTeamRecord);

  const Season::MatchPlaying& round = *seasonMgr.GetMatchPlaying();
  // The search covers the user's side alone, so an MVP of the opponents leaves this null and
  // OnClickNext skips the box.
  mvp = CardOf(round.mvpRecord, isHome() ? *game->homeTeam : *game->awayTeam);
  roundNo = round.roundNumber;
  // An all-star game hides the button altogether; on other days it stays visible but is disabled
  // when there is no other game to list.
  UIUtil::SetActive(Btn_OtherGames, !game->isAllStar);
  Btn_OtherGames->SetEnabled(!OtherGames(seasonMgr).empty());
  return true;
}

void SeasonMatchResultViewUI::OnClickOtherMatchRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonMatchOtherRecordBoxUI::Open(OtherGames(SeasonManager::Inst()), SeasonManager::Inst().roundNumber());
}

void SeasonMatchResultViewUI::OnClickGameRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonMatchRecordBoxUI::Open(game->matchResult, isHome(), FullName(game->awayTeamID()), FullName(game->homeTeamID()));
}

void SeasonMatchResultViewUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // With an MVP the callback goes to the box, whose OK button continues to the next page. Without
  // one it runs directly, so the pages advance either way.
  mvp ? SeasonMatchResultMVPBoxUI::Open(mvp, roundNo, game->isAllStar, onClickNext) : onClickNext();
}
