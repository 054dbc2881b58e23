#pragma once

#include "match/core/GameSituationType.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"
#include "team/roster/Roster.h"

/// The user's week and matches in turn versus as the server last told them, and the points of the match that he plays.
class TurnVersusManager : public Singleton<TurnVersusManager> {
 public:
  using PointType = TurnVersusActivePoint::TYPE;
  static constexpr int limitCount = 20;

  /// `Max` for a play that earns nothing by itself.
  static PointType GetActivePointType(Match::GameSituationType type);
  static Ptr<Match::DataManager> matchDataMgr();

  void Initialize() { Destroy(); }
  void Destroy();
  /// Keeps the roster.
  void Cleanup();
  void RegLoad();
  /// Also for the next start of the game.
  void ApplyPlayRoster(int selRoster);

  bool isValid() const { return weeklyNo() > 0; }
  int weeklyNo() const { return weeklyInfo.weeklyNo; }
  int gradePoint() const { return weeklyInfo.activePoint; }
  TimeSpan remainTime() const { return std::max(weeklyInfo.expireTime.remainTime(), TimeSpan()); }

  // Each is null for an unknown match.
  TurnVersus::MatchInfo* GetMatchInfo(uint32_t matchIDx);
  const TurnVersus::MatchInfoEx* GetMatchInfoEx(uint32_t matchIDx) const;
  /// In place of older details of that match.
  void AddMatchInfoEx(TurnVersus::MatchInfoEx info);
  bool RemoveMatchInfoEx(uint32_t matchIDx);

  /// Takes these plays as counted.
  void RefreshSequence(const Match::GameSituation& gameSituation);
  /// Counts the plays since the last call, and lists what they earned, from walks down to singles.
  std::vector<TurnVersusActivePoint> RefreshActivePoinstList(const Match::GameSituation& gameSituation);

  TurnVersus::WeeklyInfo weeklyInfo;
  /// From when the server has closed a week.
  std::optional<TurnVersus::WeeklyResult> weeklyResult;
  /// In this week, and in the closed one.
  int weeklyPlayTurnCount = 0, preWeeklyPlayTurnCount = 0;
  std::vector<TurnVersus::MatchInfo> matchList, historyList;
  std::vector<TurnVersus::MatchInfoEx> matchInfoExList;
  int playRoster = Roster::defRosterNo;
  /// Of the last turn.
  int curInningPoint = 0;
  /// Of the match, with and without the plays that were counted last.
  int matchActivePoint = 0, preMatchActivePoint = 0;

 private:
  /// Of the last play that was counted.
  int sequence = 0;
};
