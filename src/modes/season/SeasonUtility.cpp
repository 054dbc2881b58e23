#include "modes/season/SeasonUtility.h"

#include "app/helpers/Debug.h"
#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "league/TeamUtility.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/season/tables/SeasonScheduleTBL.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/season/tables/SeasonUpStatTables.h"
#include "modes/teams/TeamFactory.h"
#include "user/UserBase.h"

using Manage::Utility::FindPlayerCard;

namespace Season::Utility {
namespace {

SeasonManager& seasonMgr() { return SeasonManager::Inst(); }

std::unordered_map<int, int> TeamsByPlayer(int level) {
  std::unordered_map<int, int> teams;
  const SeasonSpecData* spec = GetSeasonSpecData(level);
  if (!spec) return teams;
  for (int teamID : spec->teams) {
    const SeasonTeamLineupData* lineup = SeasonTeamLineupTBL::GetData(teamID, true);
    if (!lineup) continue;
    for (auto group : std::initializer_list<std::span<const int>>{lineup->startingBatterLineUp, lineup->subBatter,
                                                                  lineup->startingPitcher, lineup->subPitcher}) {
      for (int playerID : group) {
        if (playerID > 0) teams.emplace(playerID, teamID);
      }
    }
  }
  return teams;
}

}  // namespace

int userTeamNO() { return UserBase::Inst().TeamNo(); }

int userTeamID() { return Manage::Utility::GetTeamIDFromTeamNO(userTeamNO()); }

bool IsUserTeam(int teamID) { return seasonMgr().IsUserTeam(teamID); }

bool IsVaildSeason(int level, int selTeamID) {
  const SeasonSpecData* spec = GetSeasonSpecData(level);
  if (spec && Contains(spec->teams, selTeamID)) return true;
  Debug::LogErrorFormat(spec ? "[SEASON] season({0}) isn't exists team({1})" : "[SEASON] season({0}) isn't open!",
                        level, selTeamID);
  return false;
}

const SeasonSpecData* GetSeasonSpecData(int level) { return SeasonSpecTBL::GetData(level); }

const TeamGroupData* GetTeamGroupData(int teamID) {
  return Manage::Utility::GetTeamGroupData(Manage::Utility::GetTeamNoFromTeamID(teamID));
}

int GetSeasonTeamIDFromPlayerID(int level, int playerID) {
  static std::optional<int> seasonLevel;
  static std::unordered_map<int, int> dicPlayerTeam;
  if (std::exchange(seasonLevel, level) != level) dicPlayerTeam = TeamsByPlayer(level);
  if (auto found = dicPlayerTeam.find(playerID); found != dicPlayerTeam.end()) return found->second;
  Debug::LogErrorFormat("[SEASON] player({0})'s own team find is failed!", playerID);
  return 0;
}

PlayStyle GetSeasonTeamPlayStyle(int teamID) {
  const SeasonTeamLineupData* lineup = SeasonTeamLineupTBL::GetData(teamID, true);
  return lineup ? lineup->teamPlayStyle : PlayStyle::None;
}

PlayStyle GetAIPlayStyle(int playerID) {
  const PlayerData* player = PlayerTBL::GetData(playerID);
  return player ? GetSeasonTeamPlayStyle(player->teamID) : PlayStyle::None;
}

const PostSeasonMatchData* GetPostSeasonMatchData(SeasonSeries type) {
  auto series = seasonMgr().postSeason.FindScheduleByUserMatch(type);
  if (!series) return nullptr;
  for (const auto* row : SeasonPostSeasonTBL::GetMatchDataList(seasonMgr().seasonInfo.postSeasonCase)) {
    if (row->seriesType == type && row->seriesMatchNo == series->seriesMatchNo) return row;
  }
  return nullptr;
}

int GetPostSeasonPlaces() {
  const SeasonSettingDifficult* level = SeasonSettingDifficultTBL::Find(seasonMgr().seasonLevel());
  if (!level || !level->isHasPostSeason) return 0;
  int seeds = 0;
  for (const auto* row : SeasonPostSeasonTBL::GetMatchDataList(seasonMgr().seasonInfo.postSeasonCase))
    seeds = std::max({seeds, row->firstSeedNo, row->secondSeedNo});
  return seeds / Count(TeamGroupTBL::GetLeagueIDs());
}

int GetSeasonHomerunDerbyRoundIndex() {
  using Manage::Utility::GetTeamNoFromTeamID;
  int teamNo = GetTeamNoFromTeamID(seasonMgr().userTeamID());
  auto* game = FindIf(SeasonScheduleTBL::GetSchedule(seasonMgr().seasonLevel()), [&](const SeasonScheduleData& row) {
    return row.hrDerby &&
           (GetTeamNoFromTeamID(row.awayTeamID) == teamNo || GetTeamNoFromTeamID(row.homeTeamID) == teamNo);
  });
  return game ? game->round : -1;
}

int GetSeasonMatchStadiumID(int homeTeamID, const MatchPlay* match) {
  const MatchPlaying* round = seasonMgr().GetMatchPlaying();
  if (!match && round) match = round->FindMatchPlayByTeamID(homeTeamID).get();
  if (seasonMgr().isPennantRace() && match && match->stadiumID() > 0) return match->stadiumID();
  return Manage::Utility::GetStadiumIDFromTeamID(homeTeamID);
}

Match::PlayModuleType GetModuleType(Match::PlayType type) {
  using enum Match::PlayModuleType;
  return type == Match::PlayType::Play ? Single : type == Match::PlayType::Relay ? SingleAI : SingleView;
}

const SeasonSettingDifficult* GetSeasonDifficultData(int level) { return SeasonSettingDifficultTBL::GetData(level); }

float GetSeasonDifficultRewardCostRate(int level) {
  const SeasonSettingDifficult* row = GetSeasonDifficultData(level);
  return row ? static_cast<float>(row->rewardRate) : 0;
}

Match::GameLevel GetSeasonDifficultAISensitive(int level) {
  const SeasonSettingDifficult* row = GetSeasonDifficultData(level);
  if (row && row->aiSensitive >= 0 && row->aiSensitive <= ToInt(Match::GameLevel::VeryHard))
    return Match::GameLevel{row->aiSensitive};
  Debug::LogErrorFormat("!!!--ERROR--!!! : GetSeasonDifficultAISensitive({0})", level);
  return Match::GameLevel::Normal;
}

int GetSeasonHomerunStadiumID(int level) {
  const SeasonSettingDifficult* row = GetSeasonDifficultData(level);
  return row ? row->homerunStadiumID : 0;
}

TeamFactory::Strength GetSeasonDifficultStrength(int level) {
  const SeasonSettingDifficult* row = GetSeasonDifficultData(level);
  if (!row) return {.level = level, .enchant = 3, .rank = 3};
  return {level, row->playerEnchant, row->playerRank, row->isAwakening, PotentialGrade{row->potentialGrade}};
}

std::array<int, 5> GetSeasonDifficultAITeamDeck(int level) {
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(level);
  return row ? row->aiTeamAbilityIDs : std::array<int, 5>{};
}

void ApplyAIPlayerStat(PlayerBase& player, int difficult) {
  const SeasonUpStatData* row = SeasonPlayerUpStatTBL::GetData(difficult, player.playerID());
  if (!row) row = SeasonDefaultUpStatTBL::GetData(difficult, player.mainPosition());
  if (!row) return;
  for (int stat = 0; stat < kStatCount; ++stat) player.trainingStatus().Set(PlayerAddStat{stat}, row->stats[stat]);
}

void ApplyAITeamStat(const Match::TeamInfo& team, int difficult) {
  for (const auto& card : team.players) {
    if (card) ApplyAIPlayerStat(*card, difficult);
  }
}

void ApplyFillFullStamina() {
  for (const auto& pitcher : CardManager::Inst().GetPitchers()) pitcher->SetStaminaRate(1);
}

Ptr<PlayerBase> GetPlayerBase(const IRecord* record) {
  if (!record) return nullptr;
  if (Ptr<PlayerBase> owned = IsUserTeam(record->teamID) ? FindPlayerCard(record->uID) : nullptr) return owned;
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(record->subID, record->enchant, record->rank);
  if (!card) return nullptr;
  card->playStyle = PlayStyle{record->playStyle};
  card->Set_Awakening(record->isAwakening);
  card->Set_PotentialGrade(PotentialGrade{record->potentialGrade});
  return card;
}

Ptr<IRecord> GetPlayerRecord(int teamId, int uniqueId) {
  Ptr<Team> team = seasonMgr().teamMgr.FindTeam(teamId);
  if (!team) return nullptr;
  if (Ptr<IRecord> batting = team->recordInfo.batterRecords.Find(uniqueId, 0)) return batting;
  return team->recordInfo.pitcherRecords.Find(uniqueId, 0);
}

bool GetIsUnExistCard(const IRecord* record) {
  return record && IsUserTeam(record->teamID) && !FindPlayerCard(record->uID);
}

}  // namespace Season::Utility
