/*
 * Hands out capsules from a numbered machine that is kept in common for the users. Current returns
 * the highest number while that machine still has capsules and time, and otherwise starts a
 * successor filled from Prizes. Draw lowers the count of the kind it picks, so draws are what
 * empties a machine.
 */
#include "standin/capsules/CapsuleMachine.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/trade/Trades.h"

KEPT_IN_COMMON(CapsuleMachine)

namespace StandIn {

const std::array<CapsuleMachine::Prize, Capsule::CAPSULE_MAX>& CapsuleMachine::Prizes() {
  // A capsule is worth 5,000 gold on average, and costs a coin or 30 diamonds.
  static const std::array<Prize, Capsule::CAPSULE_MAX> prizes{
      {{2, {104, 1}}, {6, {103, 1}}, {12, {102, 1}}, {30, {208, 1}}, {40, {243, 2}}, {50, {202, 4}}, {60, {201, 10}}}};
  return prizes;
}

int CapsuleMachine::total() {
  int sum = 0;
  for (const Prize& prize : Prizes()) sum += prize.capsules;
  return sum;
}

int CapsuleMachine::Current(Users& users) {
  constexpr int kDays = 3;
  const auto& all = users.CommonsOf<CapsuleMachine>().all();
  int last = all.empty() ? 0 : all.rbegin()->first;
  if (last > 0 && all.at(last).left() > 0 && all.at(last).endsAt > DateTime::UtcNow()) return last;
  // The successor's number comes from `last`, read before this removal; with no machine at all,
  // the first is number 1.
  if (last > 0) users.CommonsOf<CapsuleMachine>().Remove(last);
  CapsuleMachine& machine = users.CommonsOf<CapsuleMachine>().Edit(last + 1);
  for (int kind = 0; kind < Capsule::CAPSULE_MAX; ++kind) machine.remain[kind] = Prizes()[kind].capsules;
  machine.endsAt = DateTime::UtcNow() + TimeSpan::FromDays(kDays);
  return last + 1;
}

int CapsuleMachine::Draw(Peers& peers) {
  // The remaining counts are the weights: in a new machine, kind 0 has 2 of 200 capsules, a chance
  // of 1 in 100.
  int kind = DrawByWeight(peers, {remain.begin(), remain.end()}).value();
  --remain[kind];
  return kind;
}

}  // namespace StandIn
