/*
 * Turns a created player's card into a flat list of steps that can be bought. Both methods read a
 * value without growth and its growth separately, then pass them through `Priced`, which caps the
 * growth and looks up the cost. Pitches are sorted by strength first, and each gets a heading
 * entry before its four values. The entries are copies, so a list has to be built again after the
 * player has grown.
 */
#include "cards/myplayer/GrowthStep.h"

#include "cards/myplayer/MyPlayerAddPitchTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "league/GameGlobal.h"

using enum PlayerAddStat;

namespace {

/// Cuts off growth above the highest value of a stat, and finds the price of the next step.
GrowthStep Priced(GrowthStep step, int position) {
  int most = TruncToInt(GameGlobal::maxStatusLimit());
  // The inner `max` keeps the upper bound from falling below 0, which `std::clamp` requires. With
  // a limit of 100, value 95 and growth 8 give 5, and value 103 gives 0.
  step.grown = std::clamp(step.grown, 0, std::max(most - step.value, 0));
  // Asks for the level after the present one: growth 4 looks up 5. At the limit, `needPoint` keeps
  // its 0.
  if (step.value + step.grown < most) step.needPoint = MyPlayerPlayUPAbilityTBL::GetData(position, step.grown + 1);
  return step;
}

}  // namespace

std::vector<GrowthStep> GrowthStep::OfPlayer(const MyPlayerBase& player) {
  constexpr std::array kPitcher{P_Stamina, P_Spirits, P_Recovery};
  constexpr std::array kFielder{B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw};
  const PlayerBase& card = *player.playerBase;
  std::span<const PlayerAddStat> stats = kFielder;
  if (card.isPitcher()) stats = kPitcher;
  std::vector<GrowthStep> steps;
  for (PlayerAddStat stat : stats) {
    GrowthStep step{.stat = stat,
                    .value = card.GetStat(stat, card.playerStatus.unGrowFlag()),
                    .grown = card.growStatus().Get(stat)};
    steps.push_back(Priced(step, card.isPitcher() ? MyPlayerBase::kPitcher : MyPlayerBase::kFielder));
  }
  return steps;
}

std::vector<GrowthStep> GrowthStep::OfPitches(const MyPlayerBase& player) {
  constexpr std::array kValues{P_Control, P_Movement, P_Power, P_Speed};
  const PlayerBase& card = *player.playerBase;
  std::vector<PitchType> slots;
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    if (card.IsValidPitch(PitchType(slot))) slots.push_back(PitchType(slot));
  }
  // Sorts by the pitch's own values with its growth. Badges and the player's condition of the day don't count, so the
  // order is stable.
  std::ranges::stable_sort(slots, std::greater(), [&](PitchType slot) {
    int sum = At(player.playerData().pitchStat, slot).Sum();
    for (PlayerAddStat stat : kValues) sum += card.growStatus().Get(slot, stat);
    // Equal sums are ordered by pitch id, the higher one first.
    return std::pair(sum, card.GetPitchID(slot));
  });

  std::vector<GrowthStep> steps;
  int form = ToInt(card.pitcherHand()) + 1;
  for (PitchType slot : slots) {
    int pitchID = card.GetPitchID(slot);
    GrowthStep heading{.pitchID = pitchID, .pitchType = MyPlayerAddPitchTBL::GetPitchingType(form, pitchID)};
    steps.push_back(heading);
    for (PlayerAddStat stat : kValues) {
      // The copy carries the pitch's id and type along, so that `IsSame` can tell the same stat of
      // two pitches apart.
      GrowthStep step = heading;
      step.stat = stat;
      step.value = card.GetPitchStat(slot, stat, card.playerStatus.unGrowFlag());
      step.grown = card.growStatus().Get(slot, stat);
      steps.push_back(Priced(step, MyPlayerBase::kPitcher));
    }
  }
  return steps;
}
