#pragma once

#include "standin/turnversus/TurnMatch.h"

namespace StandIn {

/// A user's weeks in turn versus, and the matches that he has started.
struct TurnVersusRecord {
  struct Week {
    /// 0 for none.
    int number = 0;
    int points = 0, turns = 0;
    PlayCounts plays{};
    KEPT(number, points, turns, plays)
  };

  /// Sets a week that is over aside, to be paid.
  Week& ThisWeek();

  Week week, unpaidWeek;
  std::vector<TurnMatch> matches;
  /// The match whose turn he is playing: most reports do not name it.
  uint32_t playing = 0;
  uint32_t lastMatchID = 0;
  KEPT(week, unpaidWeek, matches, playing, lastMatchID)
};

/// His open or his finished matches, whoever started them, the latest turn first. Those past their time are left out.
std::vector<const TurnMatch*> TurnMatchesOf(const Peers& peers, int userKey, bool isOver);
/// For changing; null unless the user plays in it.
TurnMatch* EditTurnMatch(Peers& peers, int userKey, uint32_t id);
/// Against a person who has room for it, else against a made-up user; it is then the user's turn.
TurnMatch& StartTurnMatch(Peers& peers, User& user, int rosterNo);
/// Ends the half at bat, and plays the next when it is a made-up user's. A person is told.
void HandOver(Peers& peers, TurnMatch& match);
/// How many of his matches wait for him.
int TurnsOf(const Peers& peers, int userKey);
/// Lights his mark of turn versus.
void TellOfTurn(Peers& peers, int userKey);

}  // namespace StandIn
