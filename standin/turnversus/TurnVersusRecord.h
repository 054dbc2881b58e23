#pragma once

#include "standin/turnversus/TurnMatch.h"

namespace StandIn {

/// A user's weeks in turn versus, and the matches that they have started.
struct TurnVersusRecord {
  struct Week {
    /// 0 for none.
    int number = 0;
    int points = 0, turns = 0;
    PlayCounts plays{};
    KEPT(number, points, turns, plays)
  };

  /// The current week. A week that is over is first set aside, to be paid.
  Week& ThisWeek();

  Week week, unpaidWeek;
  std::vector<TurnMatch> matches;
  /// The id of the match in which the user is playing a turn. Most reports do not name their match, so it is kept here.
  uint32_t playing = 0;
  uint32_t lastMatchID = 0;
  KEPT(week, unpaidWeek, matches, playing, lastMatchID)
};

/// The matches in which the user plays, whoever started them: the open or the finished ones, the latest turn first.
/// Matches that have expired are left out.
std::vector<const TurnMatch*> TurnMatchesOf(const Peers& peers, int userKey, bool isOver);
/// The match, to be changed; null unless the user plays in it.
TurnMatch* EditTurnMatch(Peers& peers, int userKey, uint32_t id);
/// Starts a match against a person who has room for one, or else a made-up user; it is then the user's turn.
TurnMatch& StartTurnMatch(Peers& peers, User& user, int rosterNo);
/// Ends the current half inning. If a made-up user is next, their half is played at once; a person is told.
void HandOver(Peers& peers, TurnMatch& match);
/// How many matches wait for the user's turn.
int TurnsOf(const Peers& peers, int userKey);
/// Sets the mark on the menu's button for turn versus, which tells the user that there is news.
void TellOfTurn(Peers& peers, int userKey);

}  // namespace StandIn
