#pragma once

#include "standin/Peers.h"

struct StaffData;

namespace StandIn {

/// The trades whose cards the user has given and whose offer he has not taken yet.
struct Trades {
  struct Players {
    /// With id 0.
    std::vector<Card> offers;
    // What a re-offer is drawn by.
    int cardsGiven = 0, points = 0, averageOverall = 0;
    bool offerUp = false, overallUp = false;
    uint8_t league = 0, division = 0;
    bool isReOffered = false;
    KEPT(offers, cardsGiven, points, averageOverall, offerUp, overallUp, league, division, isReOffered)
  };

  struct Staff {
    /// With id 0.
    std::vector<StaffCard> offers;
    std::vector<StaffCard> given;
    uint8_t kind = 0, grade = 0;
    /// What the steps bought add, in percent.
    int addedChance = 0;
    bool isReOffered = false;
    KEPT(offers, given, kind, grade, addedChance, isReOffered)
  };

  Players players;
  Staff staff;
  KEPT(players, staff)
};

/// The index of one of these weights, each as likely as it is large; none when all are 0.
std::optional<int> DrawByWeight(Peers& peers, const std::vector<int>& weights);
uint8_t DrawPlayStyle(Peers& peers);
/// With a style and bonuses of its own, without an id.
StaffCard NewStaffCard(Peers& peers, const StaffData& row);
bool AreDistinct(const std::vector<int>& ids);

}  // namespace StandIn
