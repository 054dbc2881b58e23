#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "user/items/ItemUnit.h"

struct ChallengeAITeamSettingData;

namespace Challenge {

/// One challenge in the user's list: a match against a given team. In a weekly challenge that is another user's team,
/// and each user can win once; when `maxWinCount` users have won, it closes and they can claim the reward. In an
/// event's challenge, the user alone has to win `maxWinCount` times.
struct ListInfo {
  bool isWin() const { return isUser ? myWinCount > 0 : isFull(); }
  bool isComplete() const { return isWin() && isFull(); }
  /// True if the challenge can't be won any more. A weekly one never counts as closed for users who have won it.
  bool isClose() const { return isFull() && !(isUser && isWin()); }
  bool isPossiblePlay() const { return !isWin() && !isFull(); }
  bool isPossibleReward() const { return isComplete() && !isReward; }
  /// The wins that count towards `maxWinCount`.
  int countedWins() const { return isUser ? totalWinCount : myWinCount; }
  bool isFull() const { return countedWins() >= maxWinCount; }

  int aiType() const;
  /// The table's row about the challenge; null for an event, and for a challenge that the table lacks.
  const ChallengeAITeamSettingData* data() const;
  const std::vector<ItemUnit>& lstReward() const;
  PlayChoice _playType() const;
  int sortOrder() const;
  std::string GetRankString() const;
  /// The opponent's name, ready for a label: a name that a user chose shows as they typed it.
  std::string GetTeamName() const;
  int teamID() const;

  /// True for a weekly challenge, false for an event.
  bool isUser = false;
  /// 0 for an event.
  int challengeSeason = 0;
  int eventTID = -1;
  int rankType = 0, rank = 0;
  ActionType actionType = ActionType::Action;
  /// The opponent's team: its number for a weekly challenge, its id for an event.
  int teamUID = 0;
  int gameIndex = 0;
  std::string teamName;
  int playCount = 0, myWinCount = 0, totalWinCount = 0, maxWinCount = 0;
  /// True once the user has received the reward.
  bool isReward = false;
  int nClearData = 0, nCreateDate = 0, nEndDate = 0;

  // Only events have these.
  int _sortOrder = 0;
  uint8_t btStartInning = 0, btPitcherIndex = 0;
  std::vector<ItemUnit> _lstReward;
};

}  // namespace Challenge

namespace Manage::Utility {

/// Lists rewards to claim first, then earlier seasons, then challenges that can still be won.
int CompareChallengeList(const Challenge::ListInfo& left, const Challenge::ListInfo& right);
int CompareChallengeRank(const Challenge::ListInfo& left, const Challenge::ListInfo& right);

}  // namespace Manage::Utility
