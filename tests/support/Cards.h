#pragma once

#include "cards/CardManager.h"

/// Cards of the game's league; every function loads the tables first.
namespace TestCards {

// Players of club 1; to get the same kind of player of club n, add 1000 * (n - 1).
constexpr int kCatcher = 1001, kShortstop = 1005, kDesignatedHitter = 1009, kStarter = 1016, kReliever = 1021,
              kCloser = 1028, kLegendBatter = 1106, kLegendPitcher = 1107, kMonster = 1108;

/// Creates a card that belongs to nobody; its id is that of its player.
Ptr<PlayerBase> Card(int playerID, int enchant = 1, int rank = 0);

/// Replaces the user's cards by `count` cards with the ids 1 to `count`, which are the same each time. They are in no
/// roster, and differ in club, kind, position, growth, skills, style, condition, contract, price and lock.
CardList FillCardManager(int count);

}  // namespace TestCards
