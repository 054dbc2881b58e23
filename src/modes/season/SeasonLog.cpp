/*
 * Turns the state of the current game into log entries. Each function gathers its values from the
 * season and from the match data that the season shares, and hands them to `Tell`, which picks the
 * ordinary or the all-star sender. The values are read at the time of the call, so the game must
 * still be set up then.
 */
#include "modes/season/SeasonLog.h"

#include "gamelog/LogStringUtility.h"
#include "gamelog/LogSystem.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/MatchResults.h"
#include "modes/season/SeasonManager.h"
#include "user/items/ItemTBL.h"

using namespace Log::LogSystem;

namespace {

const Match::DataManager& setUp() { return *season().matchDataMgr; }

/// The user's club and its opponent; zeros without a game.
std::pair<int, int> Clubs() {
  // `IsUserTeam` also accepts the user's all-star side, so in an all-star game the first id is
  // that side's. If neither side is the user's, the home team comes first.
  Ptr<Season::MatchPlay> game = season().GetUserMatchPlay();
  if (!game) return {};
  int away = game->awayTeamID(), home = game->homeTeamID();
  return season().IsUserTeam(away) ? std::pair(away, home) : std::pair(home, away);
}

// An `itemID` of 0 adds nothing, so the text is made from an empty list.
std::string Used(int itemID) {
  Log::LogStringUtility items;
  if (itemID > 0) items.Add("item", itemID, 1);
  return items.ToStringHyphen("item");
}

std::string UsedForQuickPlay() {
  const ItemTBLData* ticket = ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY::QuickTicket);
  // The ticket is looked up by its category, as a restart or an end is not told which item was
  // paid. Without a ticket in the table, or in a game that is not quick, this passes 0.
  return Used(ticket && setUp().isQuickPlay() ? ticket->uID : 0);
}

std::string Synergies() {
  Log::LogStringUtility synergies;
  if (Ptr<Match::TeamInfo> team = setUp().userTeamInfo()) {
    for (int id : team->synergyIDs.synergyIDs) synergies.Add("synergy", id);
  }
  return synergies.ToStringComma("synergy");
}

/// Reports a game to the log through `ofGame`. An all-star game goes through `ofAllStarGame`, which also gets the
/// user's club.
void Tell(auto& ofGame, auto& ofAllStarGame, const auto&... values) {
  // The club's id goes last, so an all-star sender must take the same parameters as its
  // counterpart plus one at the end.
  setUp().isAllStar() ? ofAllStarGame(values..., Clubs().first) : ofGame(values...);
}

}  // namespace

void SeasonLog::MatchStart(int itemID) {
  Tell(OnSend_SeasonMatchStart_Log, OnSend_SeasonAllStarMatchStart_Log, Used(itemID), setUp().playType,
       setUp().isQuickPlay(), season().settings.playRoster(), season().seasonLevel(), season().seasonYear(),
       Synergies(), season().seasonInfo.actionPoint, setUp().playStyle());
}

void SeasonLog::MatchReStart() {
  Tell(OnSend_SeasonMatchReStart_Log, OnSend_SeasonAllStarMatchReStart_Log, UsedForQuickPlay(), setUp().playType,
       setUp().isQuickPlay(), season().settings.playRoster(), season().seasonLevel(), season().seasonYear());
}

void SeasonLog::MatchPause(Match::PlayModuleType module) {
  Tell(OnSend_SeasonMatchPause_Log, OnSend_SeasonAllStarMatchPause_Log, ToInt(module), season().settings.playRoster(),
       season().seasonLevel(), season().seasonYear());
}

void SeasonLog::MatchEnd(const Net::SeasonMatchResult& result) {
  Ptr<Season::Team> club = season().userTeam();
  // The playing time is cut to whole minutes: 12.9 is logged as 12. The winning streak comes from
  // the standings, and is 0 if the user's team is not found.
  Tell(OnSend_SeasonMatchEnd_Log, OnSend_SeasonAllStarMatchEnd_Log, UsedForQuickPlay(),
       TruncToInt(result.playTime.totalMinutes()), setUp().playType, setUp().isQuickPlay(), uint8_t(result.result),
       club ? club->rankInfo->winContinue : 0, season().settings.playRoster(), season().seasonLevel(),
       season().roundNumber(), Manage::Utility::GetTeamNoFromTeamID(Clubs().second), season().seasonYear(),
       result.rewardInfo->actionPoint, setUp().playStyle());
}
