#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/items/ItemUnit.h"
#include "match/core/GameResult.h"

namespace Match {
class DataManager;
class TeamInfo;
}  // namespace Match

// What the server tells of the user's matches in turns, and of his week.
namespace TurnVersus {

/// An open or a finished match, as the lobby lists it.
struct MatchInfo {
  /// Finds the user's side, and whether it is his turn.
  void Adjust();
  bool isPushed() const { return inningType != pushInningType; }
  void MarkPushed();
  int myScore() const { return isMyHome ? homeTeamScore : awayTeamScore; }
  int otherScore() const { return isMyHome ? awayTeamScore : homeTeamScore; }

  uint32_t matchIDx = 0;
  std::string otherTeamName;
  /// A team number.
  int otherTeamID = 0;
  int countryCode = 0;
  /// The half that is played next.
  int inning = 0;
  Match::InningType inningType = Match::InningType::Top;
  int awayUserIDx = 0, homeUserIDx = 0;
  int awayTeamScore = 0, homeTeamScore = 0, latestInningScore = 0;
  /// What is left of this turn.
  ExpireTimer pushTimer;
  /// The other half once the user has reminded his opponent.
  Match::InningType pushInningType = Match::InningType::Top;
  bool isMyHome = false, isMyTurn = false;
};

/// A match with its teams, its records and its play-by-play.
struct MatchInfoEx {
  /// From a set-up that has a result.
  static MatchInfoEx Of(const Match::DataManager& match, bool isMatchEnd);
  /// The newest first.
  static int Compare(const MatchInfoEx& left, const MatchInfoEx& right) {
    return ::Compare(right.matchIDx, left.matchIDx);
  }

  uint32_t matchIDx = 0;
  bool isMatchEnd = false;
  Ptr<Match::TeamInfo> awayTeamInfo, homeTeamInfo;
  Match::GameResult matchResult;
};

/// What a turn has earned.
struct MatchReward {
  /// No gold changes nothing.
  void SetReward(int gold);
  /// Notes that this skill of a user-created player has raised the reward.
  void SetMyPlayerBuff(int skillID);

  bool isMatchEnd = false;
  /// Of the turn, and of the week with them.
  int addActivePoint = 0, sumActivePoint = 0;
  int trainingPoint = 0;
  ItemUnit rewardItem;
  /// In percent; 0 without an event.
  int eventRatio = 0;
  bool buffMyPPoint = false, buffMyPReward = false;
  std::vector<ItemUnit> lstReward;
  std::vector<int> lstTrophy;
};

/// How often the user made each play, by the rows of `TurnVersusActivePointTBL`.
using WeeklyRecord = std::array<int, 8>;

struct WeeklyInfo {
  int weeklyNo = 0, activePoint = 0;
  WeeklyRecord weeklyRecord{};
  ExpireTimer expireTime;
};

/// A week that has closed, and what it paid.
struct WeeklyResult {
  int weeklyNo = 0, activePoint = 0;
  WeeklyRecord weeklyRecord{};
  int rewardGold = 0;
  std::vector<ItemUnit> rewardItems;
};

}  // namespace TurnVersus
