#pragma once

#include "match/core/PlayType.h"
#include "modes/versus/MatchTeam.h"
#include "modes/versus/RecordMission.h"
#include "modes/versus/VersusTypes.h"

struct VersusUserGroupPointData;

/// The choices for the next match of one mode.
struct VersusSetInfo {
  Versus::eModeType modeType = Versus::eModeType::Max;
  int playRoster = 1;
  Versus::eInningType inningType = Versus::eInningType::Inning1;
  Match::PlayType playType = Match::PlayType::Play;
  Match::GameRule ruleType = Match::GameRule::Normal;
  int stadiumID = 0;
  bool isRoomLock = false;
  /// Of the other side.
  uint8_t IsReady = 0;
};

/// The user's points and results in one mode this season.
struct VersusRateInfo {
  /// Now, and before the last match.
  int currSeasonCurrPoint = 0, currSeasonPrevPoint = 0;
  /// The places in the ranking; 0 for none.
  int currRankUser = 0, currRankPrev = 0, prevRankUser = 0;
  int nWinCount = 0, nLoseCount = 0, nDrawCount = 0, nMaxSuccessiveCount = 0;
};

/// One versus mode as the user has played it.
// Partial: only what the login, the main menu and the card screens need.
struct VersusInfo {
  int playRoster() const { return setInfo.playRoster; }
  Versus::eModeType modeType() const { return setInfo.modeType; }
  int oldRankPoint() const { return rateInfo.currSeasonPrevPoint; }
  int nowRankPoint() const { return rateInfo.currSeasonCurrPoint; }
  int prevRank() const { return rateInfo.prevRankUser; }
  int nowRank() const { return rateInfo.currRankUser; }
  int matchTotalCount() const { return rateInfo.nWinCount + rateInfo.nLoseCount + rateInfo.nDrawCount; }
  bool isNoneResult() const { return noneResult != 0; }

  // The classes before the last match and now; null for points outside them all.
  const VersusUserGroupPointData* oldGrade() const;
  const VersusUserGroupPointData* nowGrade() const;
  bool IsChangeClass() const { return oldGrade() != nowGrade(); }
  Versus::eBalanceType GetBalance(bool isNowPoint) const;

  VersusSetInfo setInfo;
  VersusRateInfo rateInfo;
  CurrRecordMission vsCurrRecordMission;
  Versus::RecordMission vsRecordMission;
  /// Not 0 when the last match did not count.
  int noneResult = 0;
  /// Only a friendly match has a room.
  Versus::MatchInfo vsMatchInfo;
};

/// An invitation to a friendly match that the user has received.
struct VersusInvitation {
  bool isActive() const { return exerciseID != 0; }
  void Active(uint32_t eID, std::string uName, int teamno) {
    if (eID != 0 && !uName.empty()) *this = {eID, std::move(uName), teamno};
  }
  void Break() { *this = {}; }

  uint32_t exerciseID = 0;
  std::string userName;
  int TeamNo = -1;
};
