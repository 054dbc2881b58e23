#include "app/frame/Config.h"
#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "team/roster/LineupOptimizer.h"
#include "team/roster/RosterMessages.h"

using namespace Net::GProtocol;

namespace {

constexpr int kRoster = 1;

/// Sets the lineup; if the rules refuse it, everything stays as it is.
void Propose(Fan& fan, const LineupOptimizer::Proposal& lineup, bool areBatters) {
  if (lineup.empty()) return;
  Fan::Must(OnSend_R_LINEUP_OPTIMIZE(kRoster, areBatters, lineup));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_LINEUP_OPTIMIZE);
  BadgeBonus before;
  OnRecv_A_LINEUP_OPTIMIZE(in, before);
}

void CountLegends(Fan& fan) {
  constexpr int kLegend = 7, kMany = 5;
  CardList players = CardManager::Inst().GetPlayers();
  if (std::ranges::count_if(players, [](const auto& card) {
        return card->cardKind() == kLegend && card->IsIncludeToRoster(kRoster);
      }) >= kMany)
    fan.Used("five legends in the lineup");
}

/// Sets the best lineup, as the roster's button for that does.
void FieldTheBest(Fan& fan) {
  const CardManager& cards = CardManager::Inst();
  Propose(fan, LineupOptimizer::PitcherOptimize(cards.GetUsableAutoOptimazerPitchers(kRoster)), false);
  CardList batters = cards.GetUsableAutoOptimazerBatters(kRoster);
  LineupOptimizer::Proposal both = LineupOptimizer::BatterOptimize(batters, true);
  if (Config::isWithoutDH) std::ranges::copy(LineupOptimizer::BatterOptimize(batters, false), std::back_inserter(both));
  Propose(fan, both, true);
  CountLegends(fan);
}

const Habit kLineup(Habit::Field, &FieldTheBest);

}  // namespace
