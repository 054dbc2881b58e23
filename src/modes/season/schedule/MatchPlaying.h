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

/// The round in play. Its games are set up and taken back one by one; only the finished round reaches the schedule and
/// the teams.
class MatchPlaying {
 public:
  struct PlayerRecords {
    bool isValid() const { return !batters.empty() && !pitchers.empty(); }

    std::vector<Ptr<BatterRecord>> batters;
    std::vector<Ptr<PitcherRecord>> pitchers;
  };

  void Clear() { *this = {}; }
  /// False when none of the games is of that round.
  bool ApplyNextRound(int round, const Matches& matches);
  /// An all-star game that is still due takes the place of the round's games.
  bool ApplyNextRoundEx(int round, const Matches& matches, int asIndex);
  /// Sets up the user's game, or else the next one that has no result.
  bool ApplyMatchStart(const SeasonManager& sMgr) const;
  /// Takes the finished game out of the set-up.
  bool ApplyMatchResult(Match::DataManager& matchMgr, bool isPickMVP);
  /// False, and nothing booked, for a round that is not over or is booked already.
  bool ApplyRoundResult(const TeamManager& teamMgr, bool isPennatRace);

  int roundIndex() const { return roundNumber - 1; }
  /// Never true for an empty round.
  bool IsRoundEnd() const;
  // The number of the event before this round, or 0; and whether it is still due after that many.
  int GetHRDerby() const { return EventOf(&MatchInfo::hrDerbyIndex); }
  int GetAllStar() const { return EventOf(&MatchInfo::allStarIndex); }
  bool IsPlayHRDerby(int derbyIndex) const { return derbyIndex < GetHRDerby(); }
  bool IsPlayAllStar(int asIndex) const { return asIndex < GetAllStar(); }

  Ptr<MatchPlay> FindMatchPlayByGameNo(int gameNo) const;
  Ptr<MatchPlay> FindMatchPlayByTeamID(int teamID) const;
  /// The first without a result.
  Ptr<MatchPlay> NextMatchPlay() const;
  /// 0 for a team that rests.
  int GetMatchPlayNo(int teamID) const;
  /// The lines of the finished games without the user whose home team is of that league; of all for league 0.
  PlayerRecords GatherAIPlayerRecords(int league) const;

  bool isAllStar = false;
  int roundNumber = 0;
  std::vector<Ptr<MatchPlay>> roundMatches;
  /// Of the user's game, in the pennant race.
  Ptr<IRecord> mvpRecord;

 private:
  int EventOf(int MatchInfo::*event) const;

  bool isBooked = false;
};

}  // namespace Season
