#pragma once

#include "crafting/legend/LegendTypes.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;
class User;

/// The legends, top cards and monster cards that the user is making.
struct Crafting {
  /// Each as a recipe holds it; 0 for none.
  using Slots = std::array<int, 15>;

  struct Legend {
    ::Legend::CardState state() const;
    TimeSpan timeLeft() const { return std::max(end - DateTime::UtcNow(), TimeSpan()); }

    Slots cards{};
    bool isStarted = false;
    /// A top card is made only once.
    bool isOver = false;
    DateTime end;
    KEPT(cards, isStarted, isOver, end)
  };
  struct Monster {
    Slots cards{};
    bool isMade = false;
    KEPT(cards, isMade)
  };

  /// By card type, and then by the card's id.
  std::array<std::map<int, Legend>, 2> legends;
  /// Those of the event with that number, by the card's id.
  int monsterEvent = 0;
  std::map<int, Monster> monsters;
  KEPT(legends, monsterEvent, monsters)
};

/// By `NoticeType`: the finished cards that wait for him.
std::map<int, int> CraftingMarks(const User& user);
/// Lights the mark of each card that is under way as soon as it is finished. Call it again when one is done earlier.
void WatchCrafting(Peers& peers, int userKey);

}  // namespace StandIn
