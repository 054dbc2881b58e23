#include "modes/season/messages/TeamBlocks.h"

#include "cards/utility/TeamUtility.h"
#include "economy/equipment/UniformUtility.h"
#include "economy/items/ItemManager.h"
#include "match/core/DataManager.h"
#include "match/core/TeamInfo.h"
#include "match/core/loading/TeamSections.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/season/schedule/MatchUtility.h"
#include "net/ReadArray.h"

using namespace Match;

namespace Net::GProtocol {
namespace {

std::array<xTeamLoadData*, 2> TeamsOf(DataLoader& loader) { return {&loader.awayTeamData, &loader.homeTeamData}; }

xPlayerData ReadPlayer(PacketRead& in) {
  xPlayerData player;
  in.Into(player.uniqueID, player.playerID, player.enchant, player.skillID, player.rank);
  // The computer's players have no cards.
  if (player.uniqueID == 0) player.uniqueID = player.playerID;
  player.playStyle = in.ReadEnum<PlayStyle>();
  player.isAwakening = in.ReadBoolean();
  player.potentialGrade = in.ReadEnum<PotentialGrade>();
  player.isStatTransfer = in.ReadBoolean();
  player.SetStaminaScaling(in.ReadUInt16());
  player.condition = ReadCondition(in);
  player.equipItemIDs = ReadArray<int, 6>(in);
  for (int* place : {&player.pitcher_pos, &player.pitcher_idx, &player.batter_pos, &player.batter_idx})
    *place = in.ReadByte();
  return player;
}

}  // namespace

void OnRead_A_SEASON_ONGAME_P_LIST(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) team->players = in.ReadList([&] { return ReadPlayer(in); });
}

void OnRead_A_SEASON_ONGAME_P_STAT(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) {
    for (int left = in.ReadCount(); left > 0; --left) {
      int uniqueID = in.ReadInt32(), type = in.ReadByte(), value = in.ReadByte();
      auto* player = FindIf(team->players, [&](const xPlayerData& each) { return each.uniqueID == uniqueID; });
      if (player && HasIndex(player->addStat, type)) player->addStat[type] = value;
    }
  }
}

void OnRead_A_SEASON_ONGAME_UNIFORM(PacketRead& in, DataLoader& loader) {
  using namespace Manage::Utility;
  for (xTeamLoadData* team : TeamsOf(loader)) {
    team->teamUniformID = GetUniformSpecID(in.ReadInt32());
    team->awayUniformID = GetGameUniformID(Match::FieldType::Away, team->teamUniformID, team->teamID);
    team->homeUniformID = GetGameUniformID(Match::FieldType::Home, team->teamUniformID, team->teamID);
  }
}

void OnRead_A_SEASON_STAFF(PacketRead& in, DataLoader& loader) {
  for (xTeamLoadData* team : TeamsOf(loader)) team->staffs = OnRead_A_STAFF_INFO(in);
  for (xTeamLoadData* team : TeamsOf(loader)) OnRead_A_STAFF_STAT(in, team->staffs);
}

ADCountLimitData ReadQuickAdLimit(PacketRead& in) {
  return {in.ReadByte() == 1, in.ReadInt32(), in.ReadInt32(), in.ReadInt32()};
}

SetInfo SeasonRules(int homeTeamID, bool isAllStar) {
  using namespace Season::Utility;
  const SeasonManager& season = SeasonManager::Inst();
  SetInfo rules = DataLoader().rules;
  rules.gameInning = gamePlayInning;
  rules.gameNo = season.GetMatchPlayNo();
  rules.gameLevel = GetSeasonDifficultAISensitive(season.seasonLevel());
  rules.playStyle = season.playStyle;
  rules.passInning = std::clamp(season.passInning, 0, kRegulationInnings);
  rules.stadiumID = isAllStar ? GetSeasonHomerunStadiumID(season.seasonLevel()) : GetSeasonMatchStadiumID(homeTeamID);
  rules.isWithDH = isAllStar || Manage::Utility::IsWithDHFromTeamID(homeTeamID);
  rules.isAllStar = isAllStar;
  return rules;
}

xTeamLoadData IdentityOf(const TeamInfo& team) {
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
  setUp.playType = season.playType;
  setUp.playQuick = season.playQuick;
  setUp.AdjustPlayType();
  setUp.moduleType = Season::Utility::GetModuleType(setUp.playType);
  return true;
}

void TellSeasonSoFar() {
  constexpr int kShownRanks = 5;
  DataManager& setUp = *SeasonManager::Inst().matchDataMgr;
  if (setUp.isQuickPlay()) return;
  for (auto side : {Match::FieldType::Away, Match::FieldType::Home}) {
    if (!Season::Utility::BuildPlayerRecRankInfo(setUp, side, kShownRanks)) Log::Error("!!!--ERROR--!!!");
    if (!Season::Utility::BuildSeasonPlayerRecords(setUp, side)) Log::Error("!!!--ERROR--!!!");
  }
}

void OnCorrectAllStarTeamInfo(int awayTeamID, int homeTeamID) {
  Ptr<Season::MatchPlay> game = SeasonManager::Inst().GetUserMatchPlay();
  if (!game || !game->isAllStar) return Log::Error("!!!--ERROR--!!!");
  game->matchInfo->ResetAwayTeamID(awayTeamID, true);
  game->matchInfo->ResetHomeTeamID(homeTeamID, true);
}

void UseQuickTicket(int uniqueID) {
  if (uniqueID > 0) ItemManager::Inst().UseItem(uniqueID, 1);
}

}  // namespace Net::GProtocol
