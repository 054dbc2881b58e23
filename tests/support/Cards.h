#pragma once

#include "cards/CardManager.h"

/// Cards of the made-up league; every function loads the tables first.
namespace TestCards {

// Of club 1; the same players of club n are 1000 * (n - 1) further on.
constexpr int kCatcher = 1001, kShortstop = 1005, kDesignatedHitter = 1009, kStarter = 1016, kReliever = 1021,
              kCloser = 1028, kLegendBatter = 1106, kLegendPitcher = 1107, kMonster = 1108;

/// A card that nobody owns; its id is its player id.
Ptr<PlayerBase> Card(int playerID, int enchant = 1, int rank = 0);

/// Replaces the user's cards by `count` cards with the ids 1 to `count`, always the same ones: of all clubs, kinds and
/// positions, with varied growth, skills, styles, conditions, contracts, prices and locks, and in no roster.
CardList FillCardManager(int count);

}  // namespace TestCards
