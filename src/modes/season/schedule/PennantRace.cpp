#include "modes/season/schedule/PennantRace.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonScheduleTBL.h"

namespace Season {

bool PennantRace::Initialize(const SeasonInfo& sInfo) {
  Destroy();
  int inRound = 0;
  for (const SeasonScheduleData& row : SeasonScheduleTBL::GetSchedule(sInfo.seasonLevel())) {
    inRound = row.round == matchSchedule.maxRoundNo ? inRound + 1 : 1;
    matchSchedule.Add(
        {.roundNumber = row.round,
         .roundMatch = inRound,
         .awayTeamID = sInfo.ConvertToUserTeamID(row.awayTeamID),
         .homeTeamID = sInfo.ConvertToUserTeamID(row.homeTeamID),
         .stadiumID = row.stadiumID,
         .hrDerbyIndex = row.hrDerby,
         .allStarIndex = row.allStar,
         .isUserMatch = sInfo.IsUserSeasonTeam(row.awayTeamID) || sInfo.IsUserSeasonTeam(row.homeTeamID)});
    bHomerunDerby |= row.hrDerby != 0;
  }
  matchSchedule.AdjustMatchNo();
  return isValid = matchSchedule.matchCount() > 0;
}

bool PennantRace::ApplyNextRound(const SeasonInfo& sInfo) {
  return matchPlaying.ApplyNextRoundEx(sInfo.roundNumber, matchSchedule.matchInfos, sInfo.allStarIndex);
}

bool PennantRace::ApplyRoundResult(SeasonManager& sMgr) {
  if (!matchPlaying.ApplyRoundResult(sMgr.teamMgr, true)) return false;
  sMgr.teamRanking.ApplyRanking();
  return true;
}

}  // namespace Season
