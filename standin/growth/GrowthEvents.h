#pragma once

class PacketWriter;

namespace StandIn {

/// The events up to `RankUpBonus` stand in the order in which the answer to `R_SERVER_EVENT_INFO` lists them.
GAME_ENUM(GrowthEvent, int, TrainingPoint, TrainingReset, TrainingPerfect, EnchantRestore, EnchantTrainer, EnchantBase,
          EnchantMaterial, EnchantMaterialCount, EnchantCost, EnchantTrainingPoint, EnchantExp, RankUpBase, RankUpBonus,
          AwakeningExp, AwakeningManager, AwakeningCoach, PotentialGrowUp, EquipPoints, EquipSlot, ScoutDispatch,
          ScoutOption, MarketFee, MarketTickets, Max)

/// The events that run for everybody, mostly discounts and boosts in percent. They are for card growth, the equipment
/// exchange, the scouts and the market. A client asks for them in the main menu.
struct GrowthEvents {
  int& operator[](GrowthEvent event) { return At(rates, event); }
  int operator[](GrowthEvent event) const { return At(rates, event); }

  /// Sets the rate of the named event, or of every one for "all"; throws for an unknown name. A rate above the limit
  /// (`MostOf` in `Benefits.h`) is lowered to it.
  void Set(std::string_view name, int rate);
  // Write the parts of the answer to `R_SERVER_EVENT_INFO`. The answers of the recruit scene contain the scouts' part,
  // too.
  void WriteRates(PacketWriter& out) const;
  void WriteAwakening(PacketWriter& out) const;
  void WriteScouts(PacketWriter& out) const;

  std::array<int, ToInt(GrowthEvent::Max)> rates{};
};

}  // namespace StandIn
