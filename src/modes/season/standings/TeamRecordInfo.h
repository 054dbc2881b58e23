#pragma once

#include "cards/records/TeamRecord.h"
#include "modes/season/standings/TeamRankInfo.h"

namespace Season {

/// The records of a club's players, added up over many games.
class TeamRecordInfo : public TeamRecord {
 public:
  TeamRecordInfo(int teamID, bool isUser, bool isBuildTotal);

  void ApplyGameRecord(const TeamRecord& record);
  /// Creates `totalRecord`, to which every later game is added.
  void ApplyTeamRecord();
  void ApplyOtherRecord(int win, int lose, int draw) { otherRecord.Reset(win, lose, draw); }

  /// The user's wins, losses and draws against this club.
  OtherRecord otherRecord;
  Ptr<TeamTotalRecord> totalRecord;
};

}  // namespace Season
