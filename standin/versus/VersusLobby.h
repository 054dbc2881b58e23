#pragma once

#include "modes/versus/records/History.h"
#include "standin/versus/VersusRecord.h"
#include "user/items/ItemUnit.h"

// What the versus lobby does for matches between users. In a new week, the first use of anybody's record closes the old
// week for everybody.
namespace StandIn {

class Peers;

/// A person's record, to be changed.
VersusRecord& VersusRecordOf(Peers& peers, int userKey);

struct VersusStanding {
  int points = 0;
  /// 0 for none.
  int rank = 0;
  int streak = 0;
};
/// Works for made-up users, too. `mode` has to be a ranked one.
VersusStanding StandingOf(Peers& peers, int userKey, Versus::eModeType mode);

/// Whether the user has a ticket or, with `isAD`, has watched an advert.
bool MayEnter(Peers& peers, int userKey, Versus::eModeType mode, bool isAD);
/// Spends the ticket or the advert, and tells the user.
void PayEntry(Peers& peers, int userKey, Versus::eModeType mode, bool isAD);

/// A finished match, as one side sees it.
struct FinishedMatch {
  Versus::eModeType mode = Versus::eModeType::Action;
  Versus::MatchPoint::Result result = Versus::MatchPoint::Result::Draw;
  int opponentKey = 0;
  bool isHome = false;
  int homeScore = 0, awayScore = 0;
  /// The statistics of this side's cards.
  CardCounters batters, pitchers;
  /// False if the user was not there at the end: the match is a loss then, and earns nothing.
  bool isPresent = true;
};

/// What a match has done for one side.
struct BookedMatch {
  VersusStanding standing;
  int classID = 0;
  /// Gold for the result, and more for the wins in a row.
  int gold = 0, streakGold = 0;
  /// What the premium service has added to the gold.
  int premiumPercent = 0, premiumGold = 0;
  int trainingPoints = 0;
  /// After a match, the user turns over one of several cards. `pick` is the item under that card, and `decoys` are
  /// those under the others.
  ItemUnit pick;
  std::vector<ItemUnit> decoys;
  /// The record mission to which the match was added, or 0. `missionScore` is what it has counted so far, and
  /// `missionTargets` are the counts at which it pays a reward.
  uint8_t mission = 0;
  int missionScore = 0;
  bool areMissionsDone = false;
  std::vector<int> missionTargets;
  std::vector<ItemUnit> missionRewards;
};

/// Adds the match to the record of one side, and gives that user what it has earned. A friendly match changes no
/// standing, and a made-up user gets nothing.
BookedMatch BookMatch(Peers& peers, int userKey, const FinishedMatch& match);
/// Tells the user how much gold they have now, because the message with a match's result does not say it.
void SendBalance(Peers& peers, int userKey);

}  // namespace StandIn
