#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/challenge/ChallengeTypes.h"

struct ChallengeAITeamSettingData;

namespace Challenge {

/// One challenge in the user's list. A weekly one is against another user's team: everybody may win it once, and the
/// winners are paid when there are enough of them. An event's counts only the user's own wins.
struct ListInfo {
  bool isWin() const { return isUser ? myWinCount > 0 : isFull(); }
  bool isComplete() const { return isWin() && isFull(); }
  /// Nobody can win it any more; of a weekly one, said only to those who have not.
  bool isClose() const { return isFull() && !(isUser && isWin()); }
  bool isPossiblePlay() const { return !isWin() && !isFull(); }
  bool isPossibleReward() const { return isComplete() && !isReward; }
  /// The wins that count towards `maxWinCount`.
  int countedWins() const { return isUser ? totalWinCount : myWinCount; }
  bool isFull() const { return countedWins() >= maxWinCount; }

  int aiType() const;
  /// Null for an event's, and for one that the table lacks.
  const ChallengeAITeamSettingData* data() const;
  const std::vector<ItemUnit>& lstReward() const;
  PlayChoice _playType() const;
  int sortOrder() const;
  std::string GetRankString() const;
  /// As a label takes it.
  std::string GetTeamName() const;
  int teamID() const;

  /// False for an event's.
  bool isUser = false;
  /// 0 for an event's.
  int challengeSeason = 0;
  int eventTID = -1;
  int rankType = 0, rank = 0;
  ActionType actionType = ActionType::Action;
  /// A team number, or for an event a team id.
  int teamUID = 0;
  int gameIndex = 0;
  std::string teamName;
  int playCount = 0, myWinCount = 0, totalWinCount = 0, maxWinCount = 0;
  /// The reward has been received.
  bool isReward = false;
  int nClearData = 0, nCreateDate = 0, nEndDate = 0;

  // Only an event's has these.
  int _sortOrder = 0;
  uint8_t btStartInning = 0, btPitcherIndex = 0;
  std::vector<ItemUnit> _lstReward;
};

}  // namespace Challenge
