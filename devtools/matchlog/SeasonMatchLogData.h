/*
 * Holds the figures of one season log line, which the constructor collects and the two string
 * getters turn into text.
 */
#pragma once

#include "devtools/matchlog/MatchLogUtil.h"
#include "devtools/matchlog/MatchLogger.h"
#include "match/modules/results/GameReward.h"
#include "modes/season/rewards/RewardInfo.h"

namespace Season {
class MatchPlay;
}

/// A line of the match log for the user's game in the current round, or for the end of the season.
class SeasonMatchLogData : public IMatchLogData, MatchLogUtil {
 public:
  NESTED_ENUM(MatchMode, int, Season, Season_End, Season_AllStar, Season_PostSeason, Season_PostSeasonEnd)
  enum MatchResult : uint8_t { Lose, Win, Draw, SeasonOver };

  SeasonMatchLogData(MatchMode mode, MatchResult matchResult);

  // The level is part of the name, so each difficulty gets a file of its own.
  std::string GetFileNameString() const override { return "season_" + seasonLevelString(); }
  std::string GetFieldNameString() const override;
  std::string GetMatchDataString() const override;

 private:
  struct Side {
    int score = 0;
    // Null if the game has no team records.
    Ptr<IRecord> batting, pitching;
  };

  void SetGameResult(const Season::MatchPlay& game, bool isUserAwayTeam);
  std::string seasonLevelString() const;
  // `additionPoint` is added on top of what `totalPoint()` returns.
  int matchTotal() const { return gold.totalPoint() + gold.additionPoint; }
  int seriesTotal() const;

  MatchMode matchType;
  MatchResult matchResult;
  int seasonLevel, matchRound;
  // The user's team and its opponent, whichever of them played at home.
  Side my, ai;
  Match::GameReward gold;
  // Filled only for SeasonOver, while `gold` is filled only for a game.
  Season::ProvidedRewardInfo provided;
  int homeBatterPower = 0, homePitcherPower = 0, awayBatterPower = 0, awayPitcherPower = 0;
};
