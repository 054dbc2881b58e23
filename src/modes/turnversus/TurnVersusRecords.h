#pragma once

#include "app/helpers/ExpireTimer.h"
#include "match/core/GameResult.h"
#include "user/items/ItemUnit.h"

namespace Match {
class DataManager;
class TeamInfo;
}  // namespace Match

// What the server sends about the user's turn versus matches and week. In such a match two users take turns: each plays
// the half-innings in which their own team bats.
namespace TurnVersus {

/// An open or a finished match, as the lobby lists it.
struct MatchInfo {
  /// Works out whether the user is at home, and whether it is their turn.
  void Adjust();
  bool isPushed() const { return inningType != pushInningType; }
  void MarkPushed();
  int myScore() const { return isMyHome ? homeTeamScore : awayTeamScore; }
  int otherScore() const { return isMyHome ? awayTeamScore : homeTeamScore; }

  uint32_t matchIDx = 0;
  std::string otherTeamName;
  /// Despite its name, the number of the opponent's team; `GetTeamIDFromTeamNO` gives the id.
  int otherTeamID = 0;
  int countryCode = 0;
  /// The half-inning that is played next.
  int inning = 0;
  Match::InningType inningType = Match::InningType::Top;
  int awayUserIDx = 0, homeUserIDx = 0;
  int awayTeamScore = 0, homeTeamScore = 0, latestInningScore = 0;
  /// The time that is left for this turn.
  ExpireTimer pushTimer;
  /// Differs from `inningType` once the user has reminded the opponent of their turn.
  Match::InningType pushInningType = Match::InningType::Top;
  bool isMyHome = false, isMyTurn = false;
};

/// A match with its teams, its records and its play-by-play.
struct MatchInfoEx {
  /// Takes the details from a match whose `gameResult` is set, even if it still goes on.
  static MatchInfoEx Of(const Match::DataManager& match, bool isMatchEnd);
  /// Puts the newest match first.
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
  /// Sets the gold that was earned; 0 changes nothing.
  void SetReward(int gold);
  /// Notes that this skill of a user-created player has raised the reward.
  void SetMyPlayerBuff(int skillID);

  bool isMatchEnd = false;
  /// The points of the turn, and those of the whole week.
  int addActivePoint = 0, sumActivePoint = 0;
  int trainingPoint = 0;
  ItemUnit rewardItem;
  /// The bonus of an event in per cent; 0 without one.
  int eventRatio = 0;
  bool buffMyPPoint = false, buffMyPReward = false;
  std::vector<ItemUnit> lstReward;
  std::vector<int> lstTrophy;
};

/// How often the user has made each kind of play, in the order of the rows of `TurnVersusActivePointTBL`.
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
