#pragma once

#include "match/simulation/records/TeamRecord.h"
#include "modes/season/standings/TeamRankInfo.h"

namespace Season {

/// The lines of a club's players over many games.
class TeamRecordInfo : public TeamRecord {
 public:
  TeamRecordInfo(int teamID, bool isUser, bool isBuildTotal);

  void ApplyGameRecord(const TeamRecord& record);
  /// Makes `totalRecord`, which is kept up from then on.
  void ApplyTeamRecord();
  void ApplyOtherRecord(int win, int lose, int draw) { otherRecord.Reset(win, lose, draw); }

  /// How the user has fared against this club.
  OtherRecord otherRecord;
  Ptr<TeamTotalRecord> totalRecord;
};

}  // namespace Season
