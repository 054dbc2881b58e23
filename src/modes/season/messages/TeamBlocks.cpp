/*
 * Reads the blocks of a server answer that describe both teams into a `DataLoader`, then turns the
 * filled loader and the user's season settings into the set-up in `SeasonManager::matchDataMgr`.
 * The packet is read in sequence, so the blocks have to be taken in the order in which they were
 * written. Players must be in the loader before their stats, which are matched against them.
 * `TellSeasonSoFar` works on the set-up that `SetUpNewGame` fills, so it belongs after it.
 */
#include "modes/season/messages/TeamBlocks.h"

#include "app/frame/Assert.h"
#include "cards/rosters/TeamInfo.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/schedule/MatchUtility.h"
#include "net/PacketRead.h"
#include "user/items/ItemManager.h"

using namespace Match;

namespace Net::GProtocol {
namespace {

// The order here is the order in which each block holds the teams. The pointers lead into the
// loader, so what is read through them lands there directly.
std::array<xTeamLoadData*, 2> TeamsOf(DataLoader& loader) { return {&loader.awayTeamData, &loader.homeTeamData}; }

}  // namespace

void OnRead_A_SEASON_ONGAME_P_LIST(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) team->players = OnRead_PLAYER_LIST(in);
}

void OnRead_A_SEASON_ONGAME_P_STAT(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) OnRead_PLAYER_STAT(in, team->players);
}

void OnRead_A_SEASON_ONGAME_UNIFORM(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) OnRead_UNIFORM(in, *team);
}

void OnRead_A_SEASON_STAFF(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) team->staffs = OnRead_A_STAFF_INFO(in);
  // A second loop, because the staff of both teams precede the stats of either. In a single loop,
  // the home team's staff would be read as the away team's stats.
  for (xTeamLoadData* team : TeamsOf(loader)) OnRead_A_STAFF_STAT(in, team->staffs);
}

SetInfo SeasonRules(int homeTeamID, bool isAllStar) {
  using namespace Season::Utility;
  const SeasonManager& season = SeasonManager::Inst();
  // A fresh loader supplies the defaults for the rules that aren't set below.
  SetInfo rules = DataLoader().rules;
  rules.gameInning = gamePlayInning;
  rules.gameNo = season.GetMatchPlayNo();
  rules.gameLevel = GetSeasonDifficultAISensitive(season.seasonLevel());
  rules.playStyle = season.settings.playStyle();
  // Keeps the setting within the regulation innings: -1 becomes 0, and a value above
  // `kRegulationInnings` becomes that limit.
  rules.passInning = std::clamp(season.settings.passInning(), 0, kRegulationInnings);
  // In an all-star game the home team's id decides neither the stadium nor the designated hitter.
  rules.stadiumID = isAllStar ? GetSeasonHomerunStadiumID(season.seasonLevel()) : GetSeasonMatchStadiumID(homeTeamID);
  rules.isWithDH = isAllStar || Manage::Utility::IsWithDHFromTeamID(homeTeamID);
  rules.isAllStar = isAllStar;
  return rules;
}

xTeamLoadData IdentityOf(const TeamInfo& team) {
  // The team's id also fills `userID`.
  return {.userID = team.teamID,
          .teamID = team.teamID,
          .teamName = team.teamName,
          .isUserTeam = team.isUserTeam(),
          .countryCode = team.countryCode};
}

bool SetUpNewGame(const DataLoader& loader) {
  const SeasonManager& season = SeasonManager::Inst();
  DataManager& setUp = *season.matchDataMgr;
  if (!loader.ApplyMatchData(setUp)) return false;
  setUp.playType = season.settings.playType();
  setUp.playQuick = season.settings.playQuick();
  // Comes after both play settings and before the module type, which has to follow from the
  // adjusted play type.
  setUp.AdjustPlayType();
  setUp.moduleType = Season::Utility::GetModuleType(setUp.playType);
  return true;
}

void TellSeasonSoFar() {
  constexpr int kShownRanks = 5;
  DataManager& setUp = *SeasonManager::Inst().matchDataMgr;
  if (setUp.isQuickPlay()) return;
  for (auto side : {Match::FieldType::Away, Match::FieldType::Home}) {
    // A failure is only logged, so the other table and the other side are still filled.
    if (!Season::Utility::BuildPlayerRecRankInfo(setUp, side, kShownRanks)) LogMistake();
    if (!Season::Utility::BuildSeasonPlayerRecords(setUp, side)) LogMistake();
  }
}

void OnCorrectAllStarTeamInfo(int awayTeamID, int homeTeamID) {
  Ptr<Season::MatchPlay> game = SeasonManager::Inst().GetUserMatchPlay();
  if (!game || !game->isAllStar) return LogMistake();
  game->matchInfo->ResetAwayTeamID(awayTeamID, true);
  game->matchInfo->ResetHomeTeamID(homeTeamID, true);
}

int UseQuickTicket(int uniqueID) {
  // Fetched before the ticket is spent, since its item id is still needed afterwards. If no item
  // has this unique id, the result is 0.
  Ptr<ItemData> ticket = ItemManager::Inst().GetItemByUniqueID(uniqueID);
  ItemManager::Inst().UseItem(uniqueID, 1);
  return ticket ? ticket->nItemID : 0;
}

}  // namespace Net::GProtocol
