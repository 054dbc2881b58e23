#pragma once

class PacketWriter;

namespace StandIn {

/// Up to `RankUpBonus` in the order of the server-event answer.
GAME_ENUM(GrowthEvent, int, TrainingPoint, TrainingReset, TrainingPerfect, EnchantRestore, EnchantTrainer, EnchantBase,
          EnchantMaterial, EnchantMaterialCount, EnchantCost, EnchantTrainingPoint, EnchantExp, RankUpBase, RankUpBonus,
          AwakeningExp, AwakeningManager, AwakeningCoach, PotentialGrowUp, EquipPoints, EquipSlot, ScoutDispatch,
          ScoutOption, MarketFee, MarketTickets, Max)

/// The discounts and boosts of card growth, of the equipment exchange, of the scouts and of the market that run for
/// everybody, mostly in percent. A client hears of them in the main menu.
struct GrowthEvents {
  int& operator[](GrowthEvent event) { return At(rates, event); }
  int operator[](GrowthEvent event) const { return At(rates, event); }

  /// "all" sets every one; throws for an unknown name. No event grows beyond what buffs may add up to.
  void Set(std::string_view name, int rate);
  // Their parts of the server-event answer. The recruit scene's answers tell of the scouts too.
  void WriteRates(PacketWriter& out) const;
  void WriteAwakening(PacketWriter& out) const;
  void WriteScouts(PacketWriter& out) const;

  std::array<int, ToInt(GrowthEvent::Max)> rates{};
};

}  // namespace StandIn
