#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/versus/records/History.h"
#include "standin/versus/VersusRecord.h"

// What the versus lobby does for the live matches. Each call first catches up with the week and the tickets.
namespace StandIn {

class Peers;

/// The record of a person, for changing.
VersusRecord& VersusRecordOf(Peers& peers, int userKey);

struct VersusStanding {
  int points = 0;
  /// 0 for none.
  int rank = 0;
  int streak = 0;
};
/// Of a made-up user too. `mode` is a ranked one.
VersusStanding StandingOf(Peers& peers, int userKey, Versus::eModeType mode);

/// The result of a join request: 0, or 2 when he has neither a ticket nor, with `isAD`, a watched advert.
uint8_t RefusalToEnter(Peers& peers, int userKey, Versus::eModeType mode, bool isAD);
/// Spends the ticket or the advert, and tells him.
void PayEntry(Peers& peers, int userKey, Versus::eModeType mode, bool isAD);

/// A match from one side.
struct FinishedMatch {
  Versus::eModeType mode = Versus::eModeType::Action;
  Versus::MatchPoint::Result result = Versus::MatchPoint::Result::Draw;
  int opponentKey = 0;
  bool isHome = false;
  int homeScore = 0, awayScore = 0;
  /// Of this side.
  CardCounters batters, pitchers;
  /// Who was not there at the end takes the loss and earns nothing.
  bool isPresent = true;
};

/// What it has done for that side.
struct BookedMatch {
  VersusStanding standing;
  int classID = 0;
  /// For the result, and more for the wins in a row.
  int gold = 0, streakGold = 0;
  /// What the premium service has added to the gold.
  int premiumPercent = 0, premiumGold = 0;
  int trainingPoints = 0;
  /// What the card that he picks holds, and what the others show.
  ItemUnit pick;
  std::vector<ItemUnit> decoys;
  /// The record mission that it was played for, or 0.
  uint8_t mission = 0;
  int missionScore = 0;
  bool areMissionsDone = false;
  std::vector<int> missionTargets;
  std::vector<ItemUnit> missionRewards;
};

/// Once for each side. It pays all that it names; a friendly match moves no standing, a made-up user gets nothing.
BookedMatch BookMatch(Peers& peers, int userKey, const FinishedMatch& match);
/// Tells him his gold, which the result of a match does not.
void SendBalance(Peers& peers, int userKey);

}  // namespace StandIn
