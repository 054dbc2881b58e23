#pragma once

#include "cards/rosters/Roster.h"
#include "match/core/GameSituationType.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"

/// The turn versus mode, in which two users take turns at a match: each plays the half-innings in which their own team
/// bats. Holds the user's week and matches as the server last sent them, and the points of the match being played.
class TurnVersusManager : public Singleton<TurnVersusManager> {
 public:
  using PointType = TurnVersusActivePoint::TYPE;
  static constexpr int limitCount = 20;

  /// Returns `Max` for a play that earns no points by itself.
  static PointType GetActivePointType(Match::GameSituationType type);
  static Ptr<Match::DataManager> matchDataMgr();

  void Initialize() { Destroy(); }
  void Destroy();
  /// Forgets everything but the roster.
  void Cleanup();
  void RegLoad();
  /// Chooses the roster, and keeps the choice on the device.
  void ApplyPlayRoster(int selRoster);

  bool isValid() const { return weeklyNo() > 0; }
  int weeklyNo() const { return weeklyInfo.weeklyNo; }
  int gradePoint() const { return weeklyInfo.activePoint; }
  TimeSpan remainTime() const { return std::max(weeklyInfo.expireTime.remainTime(), TimeSpan()); }

  // These return null for an unknown match.
  TurnVersus::MatchInfo* GetMatchInfo(uint32_t matchIDx);
  const TurnVersus::MatchInfoEx* GetMatchInfoEx(uint32_t matchIDx) const;
  /// Replaces older details of the same match.
  void AddMatchInfoEx(TurnVersus::MatchInfoEx info);
  bool RemoveMatchInfoEx(uint32_t matchIDx);

  /// Marks these plays as already counted.
  void RefreshSequence(const Match::GameSituation& gameSituation);
  /// Counts the plays since the last call. Returns what the user got points for, sorted by `type` from the highest.
  std::vector<TurnVersusActivePoint> RefreshActivePoinstList(const Match::GameSituation& gameSituation);

  TurnVersus::WeeklyInfo weeklyInfo;
  /// Set once the server has closed a week.
  std::optional<TurnVersus::WeeklyResult> weeklyResult;
  /// The turns that the user has played in this week, and in the one that was closed last.
  int weeklyPlayTurnCount = 0, preWeeklyPlayTurnCount = 0;
  std::vector<TurnVersus::MatchInfo> matchList, historyList;
  std::vector<TurnVersus::MatchInfoEx> matchInfoExList;
  int playRoster = Roster::defRosterNo;
  /// The points of the last turn.
  int curInningPoint = 0;
  /// The points of the match now, and before the plays that were counted last.
  int matchActivePoint = 0, preMatchActivePoint = 0;

 private:
  /// The number of the last play that was counted.
  int sequence = 0;
};
