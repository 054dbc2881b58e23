/*
 * Builds lineups greedily from cards sorted best first. Each side of the team gets its own
 * optimizer, whose `Fill` takes cards out of the candidates, remembers them as placed and counts
 * their kind. For batters, the starters are chosen first, then put in batting order, and the same
 * optimizer fills the bench from what is left. If one of these steps fails, the whole batting
 * result is empty.
 */
#include "team/roster/LineupOptimizer.h"

#include "cards/utility/CompareUtility.h"
#include "team/roster/ManagePlayerLimitTBL.h"

namespace {

using namespace Manage::Utility;
using enum PlayerPosition;

/// Puts the card with the highest overall first. Ties are broken by the comparers in turn, and last of all the newer
/// card wins.
void SortBestFirst(CardList& cards, std::initializer_list<CardComparer*> tieBreakers) {
  Sort(cards, [&](const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) {
    if (int order = CompareByOverRall(left, right)) return order;
    for (CardComparer* compare : tieBreakers) {
      if (int order = compare(left, right)) return order;
    }
    return CompareByUniqueID(right, left);
  });
}

bool Anyone(const PlayerBase&) { return true; }

/// How much each stat counts for one place of the batting order. The places are filled in the order of `kTurns`.
struct Turn {
  int index, power, contact, speed;

  // With power 80, contact 70 and speed 60, a batter scores 2*80 + 70 = 230 for index 3 and 70 +
  // 2*60 = 190 for index 0.
  int ScoreOf(const OptimizerData& batter) const {
    const Ptr<PlayerBase>& card = batter.playerBase;
    // Without a designated hitter one starter has no card. The -1 puts that slot behind cards with
    // a score of 0 or more, so it is left for the last turn, index 8.
    if (!card) return -1;
    return power * card->GetStat(PlayerAddStat::B_Power) + contact * card->GetContactStat() +
           speed * card->GetStat(PlayerAddStat::B_Speed);
  }
};
constexpr Turn kTurns[kBattingOrderSize] = {{3, 2, 1, 0}, {2, 1, 2, 0}, {4, 2, 1, 0}, {0, 0, 1, 2}, {1, 0, 1, 2},
                                            {5, 1, 0, 0}, {6, 1, 2, 0}, {7, 1, 2, 0}, {8, 1, 2, 0}};

}  // namespace

LineupOptimizer::Proposal LineupOptimizer::PitcherOptimize(Cards baseList) {
  SortBestFirst(baseList, {ComparePitcherControl});
  Proposal slots;
  for (int index = 0; index < kPitcherSlotCount; ++index) slots.push_back({{index, RoleOfPitcherSlot(index), nullptr}});
  LineupOptimizer(std::move(baseList)).FillByPosition(slots);
  // The remaining slots keep their index, so there can be gaps in the numbers.
  std::erase_if(slots, [](const OptimizerData& slot) { return !slot.playerBase; });
  return slots;
}

LineupOptimizer::Proposal LineupOptimizer::BatterOptimize(Cards baseList, bool isWithDH) {
  // The designated hitter and the bench accept anyone, so a pitcher left in the list could be
  // placed there.
  std::erase_if(baseList, [](const Ptr<PlayerBase>& card) { return card->isPitcher(); });
  SortBestFirst(baseList, {CompareBatterContact, CompareBatterPower, CompareBatterSpeed});
  LineupOptimizer optimizer(std::move(baseList));
  Proposal lineup = BatterOrderOptimize(optimizer.MainBatterOptimize(isWithDH));
  if (lineup.empty() || !optimizer.SubBatterOptimize(lineup, SlotCountOf(BattingKind(isWithDH)))) return {};
  for (OptimizerData& slot : lineup) slot.isDH = isWithDH;
  return lineup;
}

LineupOptimizer::Proposal LineupOptimizer::AllOptimize(const Cards& baseList, bool isWithDH) {
  Proposal team = BatterOptimize(baseList, isWithDH), pitchers = PitcherOptimize(GetFilterPlayers(baseList, true));
  if (team.empty() || pitchers.empty()) return {};
  std::ranges::move(pitchers, std::back_inserter(team));
  return team;
}

LineupOptimizer::Proposal LineupOptimizer::MainBatterOptimize(bool isWithDH) {
  Proposal starters;
  for (PlayerPosition position : {C, FB, SB, TB, SS, LF, CF, RF}) starters.push_back({{0, position, nullptr}});
  // If only one candidate has a position as his main one, place him first. Later the limit for his kind of card might
  // be reached, or another card of the same player be in the lineup.
  for (OptimizerData& slot : starters) {
    auto isHis = [&](const PlayerBase& card) { return card.mainPosition() == slot.position; };
    if (std::ranges::count_if(candidates_, [&](const auto& card) { return isHis(*card); }) == 1) Fill(slot, isHis);
  }
  FillByPosition(starters);
  starters.push_back({{0, DH, nullptr}});
  // Filled after the fielders, so that it does not take a card that a fielding position needs.
  if (isWithDH) Fill(starters.back(), Anyone);
  int filled = std::ranges::count_if(starters, [](const OptimizerData& slot) { return bool(slot.playerBase); });
  // Without a designated hitter, eight fielders plus 1 make 9; with one, all nine slots need a
  // card.
  return filled + !isWithDH == kBattingOrderSize ? starters : Proposal();
}

LineupOptimizer::Proposal LineupOptimizer::BatterOrderOptimize(Proposal starters) {
  if (Count(starters) != kBattingOrderSize) return {};
  Proposal order(kBattingOrderSize);
  for (const Turn& turn : kTurns) {
    auto best = std::ranges::max_element(starters, {}, [&](const auto& batter) { return turn.ScoreOf(batter); });
    order[turn.index] = *best;
    order[turn.index].index = turn.index;
    // Each batter gets one place; on equal scores the one earlier in the list is taken.
    starters.erase(best);
  }
  return order;
}

bool LineupOptimizer::SubBatterOptimize(Proposal& optimizedList, int slotCount) {
  for (int index = kBattingOrderSize; index < slotCount; ++index) {
    optimizedList.push_back({{index, Max, nullptr}});
    Fill(optimizedList.back(), Anyone);
  }
  // Checking the last slot is enough: once `Fill` finds nobody with `Anyone`, it finds nobody for
  // the slots after it either.
  return bool(optimizedList.back().playerBase);
}

void LineupOptimizer::FillByPosition(Proposal& slots) {
  // Each pass covers all slots before the next begins. Otherwise an empty catcher's slot could
  // take a first baseman who can also catch, before his own position had its turn.
  for (auto& slot : slots) Fill(slot, [&](const PlayerBase& card) { return card.mainPosition() == slot.position; });
  for (auto& slot : slots) Fill(slot, [&](const PlayerBase& card) { return card.GetPositionStat(slot.position) > 0; });
  for (auto& slot : slots) Fill(slot, Anyone);
}

void LineupOptimizer::Fill(OptimizerData& slot, const std::function<bool(const PlayerBase&)>& suits) {
  if (slot.playerBase) return;
  // The candidates are sorted, so the first match is the best.
  auto best = std::ranges::find_if(
      candidates_, [&](const Ptr<PlayerBase>& card) { return suits(*card) && !IsUsed(*card) && !IsLimitOver(*card); });
  if (best == candidates_.end()) return;
  slot.playerBase = *best;
  candidates_.erase(best);

  ++dicNumberLimit[slot.playerBase->cardKind()];
  placed_.push_back(slot.playerBase);
}

bool LineupOptimizer::IsUsed(const PlayerBase& card) const {
  // Compares persons, so another card of a placed player is refused too.
  return std::ranges::any_of(placed_, [&](const Ptr<PlayerBase>& placed) { return IsSamePerson(*placed, card); });
}

bool LineupOptimizer::IsLimitOver(const PlayerBase& card) {
  // The index operator adds a count of 0 for a new kind, so this method cannot be const.
  return ManagePlayerLimitTBL::IsFull(card.isPitcher(), card.cardKind(), dicNumberLimit[card.cardKind()]);
}
