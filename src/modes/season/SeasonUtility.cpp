#include "modes/season/SeasonUtility.h"

#include "cards/PlayerBase.h"
#include "cards/tables/PlayerTBL.h"
#include "match/core/TeamInfo.h"
#include "modes/season/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/season/tables/SeasonUpStatTables.h"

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
