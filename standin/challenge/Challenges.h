#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "standin/season/GameInProgress.h"
#include "user/items/ItemUnit.h"

namespace StandIn {

class Peers;

/// One challenge of one week: a match, which may begin in a late inning. Weekly ones are played against a made-up
/// user's club; others belong to an event.
struct ChallengeOffer {
  /// The stand-in uses only the rows of the challenge tables with this `term`.
  static constexpr int kTerm = 1;

  /// All challenges of that week: the weekly ones, then the events.
  static std::vector<ChallengeOffer> OfWeek(int week);
  static std::optional<ChallengeOffer> Find(int week, bool isEvent, int teamUID, int gameIndex);

  bool isEvent() const { return eventID != 0; }
  /// A weekly reward can still be claimed in the following week.
  bool isOpenToClaims() const;
  int teamID() const;
  /// The made-up user whose club is the opponent.
  const User& Owner(const Peers& peers) const;
  MatchTeam Team() const;

  int week = 0, eventID = 0;
  /// The opponent: a club's number from 1 to 10, or for an event a team id.
  int teamUID = 0;
  int gameIndex = 0;
  uint8_t rankType = 0, rank = 0, order = 0;
  Challenge::ActionType kind{};
  Challenge::PlayChoice ways{};
  uint8_t startInning = 1, starter = 0;
  /// How many wins are needed: in an event by each user alone, in a weekly challenge by all users together.
  int winsNeeded = 0;
  std::vector<ItemUnit> rewards;
};

/// What a user has done in the challenges whose rewards can still be claimed.
struct Challenges {
  struct Attempts {
    int plays = 0, wins = 0;
    bool isRewarded = false;
    KEPT(plays, wins, isRewarded)
  };
  /// The week, and the challenge's `teamUID`.
  using Key = std::pair<int, int>;

  Attempts At(const ChallengeOffer& offer) const;
  Attempts& Edit(const ChallengeOffer& offer) { return attempts[{offer.week, offer.teamUID}]; }

  std::map<Key, Attempts> attempts;
  /// The match that has been started and not ended; the user is the away side.
  GameInProgress game;
  Key gameOf;
  /// The gold that the last match has earned by its result and by its runs.
  std::optional<std::pair<int, int>> earned;
  KEPT(attempts, game, gameOf, earned)
};

/// Where one user stands in one challenge.
struct ChallengeStanding {
  ChallengeStanding(const Peers& peers, const User& user, ChallengeOffer offer);

  bool hasWon() const { return mine.wins >= (offer.isEvent() ? offer.winsNeeded : 1); }
  bool isFull() const { return wins >= offer.winsNeeded; }
  bool isPlayable() const { return !hasWon() && !isFull(); }
  bool isCleared() const { return hasWon() && isFull(); }
  bool isClaimable() const { return isCleared() && !mine.isRewarded; }

  ChallengeOffer offer;
  Challenges::Attempts mine;
  /// The matches and wins that count: in an event the user's own, otherwise those of all users.
  int plays = 0, wins = 0;
};

/// Mails the user the rewards that they have won but not claimed in time.
void SettleChallenges(const Peers& peers, User& user);

/// The challenges in the user's list: this week's, and those of last week that still owe them a reward.
std::vector<ChallengeStanding> ChallengesOf(const Peers& peers, const User& user);

/// A club's lineup in the challenges.
const SeasonTeamLineupData& ChallengeLineup(int teamID, bool isWithDH);

}  // namespace StandIn
