#include "modes/season/standings/Team.h"

namespace Season {

Team::Team(int teamID, int sortID, int league, int division, bool isUser)
    : isUserTeam(isUser),
      teamID(teamID),
      rankInfo(MakePtr<TeamRankInfo>(teamID, sortID, league, division)),
      recordInfo(teamID, isUser, isUser),
      recordInfoPS(teamID, false, false) {}

void Team::ApplyGame(int deltaScore, const TeamRecord& lines) {
  rankInfo->ApplyGameResult(deltaScore);
  recordInfo.ApplyGameRecord(lines);
  SetGameCountFromRankInfo();
  if (totalRecord) totalRecord->Add(lines);
  if (totalResult) totalResult->Result(deltaScore);
}

}  // namespace Season
