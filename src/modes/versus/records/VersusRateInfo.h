#pragma once

#include "modes/versus/records/Rankings.h"
#include "team/users/VsModeRankInfo.h"

/// The user's points, results and places in one mode this season; a versus season lasts one week.
struct VersusRateInfo {
  /// Sets the points and remembers the former ones.
  void SetCurrSeasonCurrPoint(int point) { currSeasonPrevPoint = std::exchange(currSeasonCurrPoint, point); }

  int currRankUser() const { return currRankRecord.userRank(); }
  int currRankSuccessive() const { return currRankRecord.successive(); }
  int currRankHomerun() const { return currRankRecord.homerun(); }
  int currRankStrikeOut() const { return currRankRecord.strikeOut(); }
  int currRankPrev() const { return currRankRecord.prevRank; }
  int prevRankUser() const { return prevRankRecord.userRank(); }

  int nMatchTotalCount() const { return nWinCount + nLoseCount + nDrawCount; }
  float winRate() const { return Summary({}).winRate(); }
  /// The part that other users can see.
  VsModeRankInfo Summary(Versus::eModeType mode) const {
    return {mode, currSeasonCurrPoint, nWinCount, nLoseCount, nDrawCount, nMaxSuccessiveCount, prevRankUser()};
  }

  /// The points now, and before the last change.
  int currSeasonCurrPoint = 0, currSeasonPrevPoint = 0;
  /// True if a new week began during the last match. Points start anew with it, so they don't show what the match did.
  bool hasRestarted = false;
  /// The user's places in this season and the last. After a match, `prevRankRecord` holds the places before the match.
  VersusRankRecordInfo currRankRecord, prevRankRecord;
  int nWinCount = 0, nLoseCount = 0, nDrawCount = 0;
  /// Wins in a row.
  int nNowSuccessiveCount = 0, nMaxSuccessiveCount = 0;
  int nBatterHomerunCount = 0, nPitcherStrikeOutCount = 0;
};
