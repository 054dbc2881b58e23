#pragma once

#include "crafting/legend/LegendTypes.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;
class User;

/// The cards that the user is making out of other cards, by recipes: legends, top cards (which can be made only once)
/// and, during an event, monster cards.
struct Crafting {
  /// The cards that fill a recipe's slots, each as its player id times 100 plus how far it had grown; 0 for an empty
  /// slot.
  using Slots = std::array<int, 15>;

  struct Legend {
    ::Legend::CardState state() const;
    TimeSpan timeLeft() const { return std::max(end - DateTime::UtcNow(), TimeSpan()); }

    Slots cards{};
    bool isStarted = false;
    /// True for a top card that was made.
    bool isOver = false;
    DateTime end;
    KEPT(cards, isStarted, isOver, end)
  };
  struct Monster {
    Slots cards{};
    bool isMade = false;
    KEPT(cards, isMade)
  };

  /// Indexed by `Legend::CType`, legends first and then top cards, and keyed by the card's id.
  std::array<std::map<int, Legend>, 2> legends;
  /// The number of the latest monster event.
  int monsterEvent = 0;
  /// The cards of that event that the user is making, by their ids.
  std::map<int, Monster> monsters;
  KEPT(legends, monsterEvent, monsters)
};

/// What the marks on the menu's buttons count, by `NoticeType`: the finished cards that the user can collect.
std::map<int, int> CraftingMarks(const User& user);
/// Sends the marks as soon as a card that is being made is finished. Call it again when one is begun or speeded up.
void WatchCrafting(Peers& peers, int userKey);

}  // namespace StandIn
