#pragma once

#include "modes/season/schedule/MatchInfo.h"

namespace Season {

/// The games of the pennant race or of one series, in order.
class MatchSchedule {
 public:
  void Add(const MatchInfo& info);
  void Clear() { *this = {}; }
  /// Numbers the user's games; false if there are none.
  bool AdjustMatchNo();

  int matchCount() const { return Count(matchInfos); }
  Ptr<MatchInfo> At(int index) const { return AtOrEmpty(matchInfos, index); }
  Ptr<MatchInfo> Find(int round, int awayID, int homeID) const;
  Ptr<MatchInfo> GetRoundUserMatch(int round) const;
  Matches GatherRoundMatches(int round) const;
  /// True if all games before that round have a result; with `isResult`, if all games have one.
  bool IsValid(int round, bool isResult) const;

  Matches matchInfos;
  int maxRoundNo = 0;
};

}  // namespace Season
