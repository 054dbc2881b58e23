/*
 * Answers who plays where in a match team. The queries start from cards(), which joins the two
 * lists of players without gaps, so the searches need no null checks. Lookups of one card scan
 * that list, while the lineups spread it over their slots.
 */
#include "cards/rosters/TeamInfo.h"

#include "cards/PlayerBase.h"
#include "cards/myplayer/MyPlayerBase.h"

namespace Match {
namespace {

CardList BySlot(const CardList& cards, int PlayerBase::* slot, int count) {
  CardList lineup(count);
  for (const auto& card : cards) {
    // Cards without a slot have index -1 and are left out here; if two share a slot, the later one
    // stays.
    if (HasIndex(lineup, (*card).*slot)) lineup[(*card).*slot] = card;
  }
  return lineup;
}

template <class Test>
Ptr<PlayerBase> FirstOf(const CardList& cards, Test test) {
  auto* found = FindIf(cards, [&](const Ptr<PlayerBase>& card) { return test(*card); });
  return found ? *found : nullptr;
}

}  // namespace

CardList TeamInfo::cards() const {
  CardList all = players;
  for (const auto& created : myPlayers) {
    if (created) all.push_back(created->playerBase);
  }
  // The list of players may hold nulls, which FirstOf and BySlot would dereference.
  std::erase(all, nullptr);
  return all;
}

Ptr<PlayerBase> TeamInfo::FindPlayer(int playerID) const {
  return FirstOf(
      cards(), [&](const PlayerBase& card) { return (card.isMyPlayer ? card.uniqueID : card.playerID()) == playerID; });
}

Ptr<PlayerBase> TeamInfo::GetLineupBatter(int index) const {
  return FirstOf(cards(), [&](const PlayerBase& card) { return card.batterIndex == index; });
}

Ptr<PlayerBase> TeamInfo::GetLineupPitcher(int index) const {
  return FirstOf(cards(), [&](const PlayerBase& card) { return card.pitcherIndex == index; });
}

CardList TeamInfo::GetLineupBatters() const { return BySlot(cards(), &PlayerBase::batterIndex, batterCount); }
CardList TeamInfo::GetLineupPitchers() const { return BySlot(cards(), &PlayerBase::pitcherIndex, pitcherCount); }

int TeamInfo::GetLineupTotalOverall(bool bPitcher) const {
  CardList lineup = bPitcher ? GetLineupPitchers() : GetLineupBatters();
  // Empty slots don't pull down the average: 80, 81 and 81 give 242 / 3 = 80, rounded down.
  std::erase(lineup, nullptr);
  int sum = 0;
  for (const auto& card : lineup) sum += card->overall();
  return lineup.empty() ? 0 : sum / Count(lineup);
}

int TeamInfo::startPitcherID() const { return startPitcher() ? startPitcher()->uniqueID : 0; }

bool TeamInfo::startIsMyPlayer() const { return startPitcher() && startPitcher()->isMyPlayer; }

}  // namespace Match
