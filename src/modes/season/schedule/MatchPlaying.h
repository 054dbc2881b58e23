#pragma once

#include "modes/season/schedule/MatchPlay.h"

class BatterRecord;
class IRecord;
class PitcherRecord;
class SeasonManager;
namespace Match {
class DataManager;
}

namespace Season {

class TeamManager;

/// The current round, which is a day of the schedule. Its games are set up and their results collected one by one; only
/// the finished round changes the schedule and the teams.
class MatchPlaying {
 public:
  struct PlayerRecords {
    bool isValid() const { return !batters.empty() && !pitchers.empty(); }

    std::vector<Ptr<BatterRecord>> batters;
    std::vector<Ptr<PitcherRecord>> pitchers;
  };

  void Clear() { *this = {}; }
  /// Collects the games of that round; false if there are none.
  bool ApplyNextRound(int round, const Matches& matches);
  /// Does the same, but an all-star game that is still due takes the place of the round's games.
  bool ApplyNextRoundEx(int round, const Matches& matches, int asIndex);
  /// Sets up the user's game or, if that is over or there is none, the next game without a result.
  bool ApplyMatchStart(const SeasonManager& sMgr) const;
  /// Keeps the result of the game that `matchMgr` holds, and clears `matchMgr` for the next one.
  bool ApplyMatchResult(Match::DataManager& matchMgr, bool isPickMVP);
  /// Adds the results to schedule and teams. False, with nothing changed, if the round is not over or was added before.
  bool ApplyRoundResult(const TeamManager& teamMgr, bool isPennatRace);

  int roundIndex() const { return roundNumber - 1; }
  /// True if every game has a result; false for a round without games.
  bool IsRoundEnd() const;
  // `GetHRDerby` and `GetAllStar` give the number of the event that is held before this round, or 0. The other two say
  // whether it is still due, given how many such events have been held.
  int GetHRDerby() const { return EventOf(&MatchInfo::hrDerbyIndex); }
  int GetAllStar() const { return EventOf(&MatchInfo::allStarIndex); }
  bool IsPlayHRDerby(int derbyIndex) const { return derbyIndex < GetHRDerby(); }
  bool IsPlayAllStar(int asIndex) const { return asIndex < GetAllStar(); }

  Ptr<MatchPlay> FindMatchPlayByGameNo(int gameNo) const;
  Ptr<MatchPlay> FindMatchPlayByTeamID(int teamID) const;
  /// The first game without a result.
  Ptr<MatchPlay> NextMatchPlay() const;
  /// The number of the team's game; 0 if it has a day off.
  int GetMatchPlayNo(int teamID) const;
  /// The players' records in the finished games without the user. If `league` isn't 0, only games with a home team of
  /// that league count.
  PlayerRecords GatherAIPlayerRecords(int league) const;

  bool isAllStar = false;
  int roundNumber = 0;
  std::vector<Ptr<MatchPlay>> roundMatches;
  /// The record of the most valuable player in the user's game; null in the post-season.
  Ptr<IRecord> mvpRecord;

 private:
  int EventOf(int MatchInfo::* event) const;

  bool isBooked = false;
};

}  // namespace Season
