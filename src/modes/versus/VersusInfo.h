#pragma once

#include "modes/versus/records/History.h"
#include "modes/versus/records/MatchTeam.h"
#include "modes/versus/records/RecordMission.h"
#include "modes/versus/records/VersusRateInfo.h"
#include "modes/versus/records/VersusSetInfo.h"
#include "modes/versus/records/WeeklyResult.h"

class BatterRecord;
class PitcherRecord;
class PlayerBase;
class TeamRecord;
struct VersusUserGroupPointData;

/// One versus mode as the user has played it. The rank points won in matches put the user into a class, and a record
/// mission counts what their players do, such as hits, and pays for each target reached.
struct VersusInfo {
  VersusInfo(Versus::eModeType modeType, Versus::eInningType innType)
      : setInfo(modeType, innType, Match::GameRule::Normal) {}

  Versus::eModeType modeType() const { return setInfo.modeType; }
  Versus::eInningType inningType() const { return setInfo.inningType; }
  Match::PlayType playType() const { return setInfo.playType; }
  int playRoster() const { return setInfo.playRoster; }

  int oldRankPoint() const { return rateInfo.currSeasonPrevPoint; }
  int nowRankPoint() const { return rateInfo.currSeasonCurrPoint; }
  int prevRank() const { return rateInfo.prevRankUser(); }
  int nowRank() const { return rateInfo.currRankUser(); }
  int matchTotalCount() const { return rateInfo.nMatchTotalCount(); }
  bool isPenalty() const { return penaltyPoint > 0; }
  bool isNoneResult() const { return noneResult != 0; }

  // The user's class before the last match, and now. Null if no class has that number of points.
  const VersusUserGroupPointData* oldGrade() const;
  const VersusUserGroupPointData* nowGrade() const;
  bool IsChangeClass() const { return oldGrade() != nowGrade(); }
  Versus::eBalanceType GetBalance(bool isNowPoint) const;

  void ResetPlayerRecords();
  // These return the record of one of the user's cards, and create it if there is none.
  Ptr<BatterRecord> MakeBatterRecord(const PlayerBase& card, int teamID);
  Ptr<PitcherRecord> MakePitcherRecord(const PlayerBase& card, int teamID);

  VersusSetInfo setInfo;
  /// The room of a friendly match; unused in the ranked modes.
  Versus::MatchInfo vsMatchInfo;
  /// The season to which these values belong; a versus season lasts one week. When a new season begins, a mode keeps
  /// the values of the old one until its lobby is open.
  int seasonNo = 0;
  VersusRateInfo rateInfo;
  Versus::RankerListInfo rankerInfos;
  /// Null until a player has a record.
  Ptr<TeamRecord> userRecords;
  Versus::History vsHistory;

  CurrRecordMission vsCurrRecordMission;
  Versus::RecordMission vsRecordMission;
  /// True until the user has been shown a renewed mission.
  bool isChangeMission = false;
  /// True until the user has been shown their class for the new week; the new mission is shown after that.
  bool bIsNewWeek = false;

  /// True while last week's result can still be opened.
  bool isPrevResultValid = false;
  std::optional<Versus::ResultInfo> resultInfo;
  std::optional<Versus::RewardInfo> rewardInfo;

  int penaltyPoint = 0;
  /// Not 0 when the last match did not count.
  uint8_t noneResult = 0;
};
