/*
 * Sums players' counters and looks up single counts, turning a record number into an array index
 * by subtracting the first record of its kind.
 */
#include "standin/season/Lines.h"

#include "cards/records/PitcherRecord.h"
#include "league/UnitEnum.h"

namespace StandIn {

void Add(Counters& sum, const Counters& more) { std::ranges::transform(sum, more, sum.begin(), std::plus()); }

Counters Lines::Sum(const Players& players) {
  Counters sum{};
  for (const auto& [id, counters] : players) StandIn::Add(sum, counters);
  return sum;
}

void Lines::Add(const Lines& more) {
  // A player not seen before gets a new entry of zeros from the map, so both lists may name
  // different players.
  for (const auto& [id, counters] : more.batting) StandIn::Add(batting[id], counters);
  for (const auto& [id, counters] : more.pitching) StandIn::Add(pitching[id], counters);
}

int Lines::CountOf(int record, int id) const {
  using enum UnitEnum::PlayerRecord;
  auto kind = UnitEnum::PlayerRecord(record);
  // Hits have no counter of their own, so they are summed from four counters.
  if (kind == B_HIT) {
    return CountOf(ToInt(B_Hit1), id) + CountOf(ToInt(B_Hit2), id) + CountOf(ToInt(B_Hit3), id) +
           CountOf(ToInt(B_Homerun), id);
  }
  const Players& players = kind < P_MinRange ? batting : pitching;
  // Id 0 asks for the total, and an unknown player counts as zeros.
  Counters counters = id == 0 ? Sum(players) : players.contains(id) ? players.at(id) : Counters{};
  if (kind == P_Hold) return At(counters, PitcherRecord::Type::Hold);
  // The other records have the same order as the counters.
  return At(counters, record - ToInt(kind < P_MinRange ? B_Game : P_Game));
}

}  // namespace StandIn
