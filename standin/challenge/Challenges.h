#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/challenge/ChallengeTypes.h"
#include "standin/season/GameInProgress.h"

namespace StandIn {

class Peers;

/// One challenge of one week: a weekly one against a made-up user's club, or an event's.
struct ChallengeOffer {
  /// The term of the challenge tables that is in force.
  static constexpr int kTerm = 1;

  /// The weekly ones, then the events.
  static std::vector<ChallengeOffer> OfWeek(int week);
  static std::optional<ChallengeOffer> Find(int week, bool isEvent, int teamUID, int gameIndex);

  bool isEvent() const { return eventID != 0; }
  /// A weekly reward can still be claimed in the following week.
  bool isOpenToClaims() const;
  int teamID() const;
  /// The made-up user of its club.
  const User& Owner(const Peers& peers) const;
  MatchTeam Team() const;

  int week = 0, eventID = 0;
  /// A team number, or for an event a team id.
  int teamUID = 0;
  int gameIndex = 0;
  uint8_t rankType = 0, rank = 0, order = 0;
  Challenge::ActionType kind{};
  Challenge::PlayChoice ways{};
  uint8_t startInning = 1, starter = 0;
  /// Of all users together, or for an event of each.
  int winsNeeded = 0;
  std::vector<ItemUnit> rewards;
};

/// What a user has done in the challenges whose rewards he can claim.
struct Challenges {
  struct Attempts {
    int plays = 0, wins = 0;
    bool isRewarded = false;
    KEPT(plays, wins, isRewarded)
  };
  /// The week, and the team's uid.
  using Key = std::pair<int, int>;

  Attempts At(const ChallengeOffer& offer) const;
  Attempts& Edit(const ChallengeOffer& offer) { return attempts[{offer.week, offer.teamUID}]; }

  std::map<Key, Attempts> attempts;
  /// The match that has been started and not ended; the user is away.
  GameInProgress game;
  Key gameOf;
  KEPT(attempts, game, gameOf)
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
  /// Of everybody whose wins count.
  int plays = 0, wins = 0;
};

/// What he has won and can no longer claim goes to his mailbox.
void SettleChallenges(const Peers& peers, User& user);

/// What his list shows: this week's challenges, and those of the last that still owe him a reward.
std::vector<ChallengeStanding> ChallengesOf(const Peers& peers, const User& user);

/// A club's lineup in the challenges.
const SeasonTeamLineupData& ChallengeLineup(int teamID, bool isWithDH);

}  // namespace StandIn
