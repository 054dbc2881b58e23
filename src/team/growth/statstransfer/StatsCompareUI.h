#pragma once

#include "cards/PlayerEnums.h"

class Label;
class PlayerBase;
class Sprite;

/// One stat in a stats transfer: its value on the target, its value on the resource, and what the target would gain.
/// The resource is the card that is given up.
class StatsCompareUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// `right` is null while no resource is chosen.
  void Apply(PlayerAddStat stat, const PlayerBase& left, const PlayerBase* right);

 private:
  Ref<Sprite> sprite_StatType;
  Ref<Label> label_StatType, label_L_originStat, label_L_buffStat, label_R_originStat, label_R_buffStat, label_StatSum;
  Ref<Object> obj_TypeEffect;
};
