#pragma once

#include "standin/Peers.h"

struct StaffData;

namespace StandIn {

/// The trades for which the user has given cards, but not yet chosen one of the offers.
struct Trades {
  struct Players {
    /// Cards on offer; they get an id when the user takes one.
    std::vector<Card> offers;
    // The terms of the trade. The user can ask for other offers once, and the terms still apply to those.
    int cardsGiven = 0, points = 0, averageOverall = 0;
    std::vector<int> playersGiven;
    bool offerUp = false, overallUp = false;
    uint8_t league = 0, division = 0;
    bool isReOffered = false;
    KEPT(offers, cardsGiven, points, averageOverall, playersGiven, offerUp, overallUp, league, division, isReOffered)
  };

  struct Staff {
    /// Cards on offer; they get an id when the user takes one.
    std::vector<StaffCard> offers;
    std::vector<StaffCard> given;
    uint8_t kind = 0, grade = 0;
    /// In percent: how much the user has added to the chance of one grade, by paying for it.
    /// `StaffTradeOptionData::increaseGrade` says which grade.
    int addedChance = 0;
    bool isReOffered = false;
    KEPT(offers, given, kind, grade, addedChance, isReOffered)
  };

  Players players;
  Staff staff;
  KEPT(players, staff)
};

/// Picks a random index; the larger its weight, the likelier it is. Nothing if all weights are 0.
std::optional<int> DrawByWeight(Peers& peers, const std::vector<int>& weights);
uint8_t DrawPlayStyle(Peers& peers);
/// Makes a card with a random style and bonuses, and without an id.
StaffCard NewStaffCard(Peers& peers, const StaffData& row);
bool AreDistinct(const std::vector<int>& ids);

}  // namespace StandIn
