/*
 * Sets the rates of the running events and writes them in the parts that the client expects.
 */
#include "standin/growth/GrowthEvents.h"

#include "net/PacketWriter.h"
#include "standin/buffs/Benefits.h"

namespace StandIn {

using enum GrowthEvent;

void GrowthEvents::Set(std::string_view name, int rate) {
  // Unknown names throw before the loop, so no rate has changed by then.
  if (name != "all" && !ParseEnum<GrowthEvent>(name)) throw GameError(Format("no event {0}", name));
  for (int event = 0; event < ToInt(Max); ++event) {
    bool isExchange = GrowthEvent(event) == EquipPoints;
    // Negative rates become 0. With "all", every event is still held to its own limit.
    if (name == "all" || name == NameOf(GrowthEvent(event)))
      rates[event] = std::clamp(rate, 0, MostOf(isExchange ? Benefit::Exchange : Benefit::Growth));
  }
}

void GrowthEvents::WriteRates(PacketWriter& out) const {
  // The values go out without names, so the enum's order up to RankUpBonus must stay as it is.
  for (int event = 0; event <= ToInt(RankUpBonus); ++event) out.Write(rates[event]);
}

void GrowthEvents::WriteAwakening(PacketWriter& out) const {
  constexpr uint8_t kEveryKind = 0, kManager = 0, kCoach = 1;
  int expRate = (*this)[AwakeningExp];
  // The list has one entry for all kinds, or none without an event.
  out.WriteCount<uint8_t>(expRate > 0 ? 1 : 0);
  if (expRate > 0) out.Write(kEveryKind, expRate);
  out.Write(uint8_t{2}, kManager, (*this)[AwakeningManager], kCoach, (*this)[AwakeningCoach], (*this)[PotentialGrowUp]);
}

void GrowthEvents::WriteScouts(PacketWriter& out) const {
  out.Write(uint8_t((*this)[ScoutDispatch]), uint8_t((*this)[ScoutOption]));
}

}  // namespace StandIn
