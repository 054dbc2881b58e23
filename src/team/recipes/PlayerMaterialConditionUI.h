#pragma once

#include "cards/widgets/CardParts.h"

class PlayerMaterial;

namespace Unit {

/// What a slot of a crafting recipe asks of a card; a requirement of -1 is not shown.
class PlayerMaterialConditionUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(playerMaterialConditionInfo); }

  void Apply(const PlayerMaterial& material);
  void SetPlayerKind(int kind);
  void SetOverall(int overall);
  void SetTeamName(int team);
  void SetPosition(int position);
  void SetGrowGroup(const PlayerMaterial& material);
  void SetEnchant(int enchant);
  void SetRank(int rank);
  void SetAwakening(bool isAwakening);

  UnitSub::PlayerMaterialConditionInfo playerMaterialConditionInfo;
};

}  // namespace Unit
