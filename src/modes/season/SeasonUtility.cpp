#include "modes/season/SeasonUtility.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/tables/TeamGroupTBL.h"
#include "match/core/TeamInfo.h"
#include "modes/season/SeasonSeries.h"
#include "modes/season/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/season/tables/SeasonUpStatTables.h"
#include "user/UserBase.h"

namespace Season::Utility {

std::array<int, 5> GetSeasonDifficultAITeamDeck(int level) {
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::GetData(level);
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

PlayStyle GetAIPlayStyle(int playerID) {
  const PlayerData* player = PlayerTBL::GetData(playerID);
  const SeasonTeamLineupData* lineup = player ? SeasonTeamLineupTBL::GetData(player->teamID, true) : nullptr;
  return lineup ? lineup->teamPlayStyle : PlayStyle::None;
}

}  // namespace Season::Utility

namespace Season::App::Utility {

std::string GetPostSeasonSeriseTypeNameID(SeasonSeries type, int league) {
  using Manage::Utility::GetString;
  if (type < SeasonSeries::PostSeason_C || type > SeasonSeries::PostSeason_S) return {};
  const std::string& name = GetString(900414 + ToInt(type));
  if (type == SeasonSeries::PostSeason_S || !Config::isQSL()) return name;
  return Format("{0} {1}", GetString(league == 1 ? 900402 : 900403), name);
}

std::string GetUserSeriesName(SeasonSeries type) {
  const TeamGroupData* club = TeamGroupTBL::GetData(UserBase::Inst().TeamNo());
  return GetPostSeasonSeriseTypeNameID(type, club ? club->teamLeague : 1);
}

}  // namespace Season::App::Utility
