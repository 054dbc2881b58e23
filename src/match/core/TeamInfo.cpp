/*
 * Gathers a team's cards, including those of user-created players, and arranges them into lineups
 * with a fixed number of slots.
 */
#include "match/core/TeamInfo.h"

#include "cards/PlayerBase.h"
#include "crafting/myplayer/MyPlayerBase.h"

namespace Match {
namespace {

CardList BySlot(const CardList& cards, int PlayerBase::*slot, int count) {
  CardList lineup(count);
  for (const auto& card : cards) {
    // A slot out of range drops the card, and the later of two cards with the same slot wins.
    if (HasIndex(lineup, (*card).*slot)) lineup[(*card).*slot] = card;
  }
  return lineup;
}

}  // namespace

CardList TeamInfo::cards() const {
  CardList all = players;
  for (const auto& created : myPlayers) {
    if (created) all.push_back(created->playerBase);
  }
  // `BySlot` dereferences every card, so no null may remain.
  std::erase(all, nullptr);
  return all;
}

CardList TeamInfo::GetLineupBatters() const { return BySlot(cards(), &PlayerBase::batterIndex, batterCount); }
CardList TeamInfo::GetLineupPitchers() const { return BySlot(cards(), &PlayerBase::pitcherIndex, pitcherCount); }

}  // namespace Match
