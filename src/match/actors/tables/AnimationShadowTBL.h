#pragma once

#include "app/tables/Table.h"

GAME_ENUM(AnimationShadowType, int, none, attacker, defenser, judge, coach, max)

/// The animation states in which a person leaves the place where he stands, so that his shadow must follow his body.
class AnimationShadowTBL : public CustomTable<AnimationShadowTBL> {
 public:
  static bool IsUseShadowUpdate(AnimationShadowType type, std::string_view stateName) {
    return Inst().states.contains({type, std::string(stateName)});
  }

  std::string ToString() const override { return Format("{0}({1})", name(), states.size()); }
  void Destroy() override { states.clear(); }

 private:
  bool Load() override;

  std::set<std::pair<AnimationShadowType, std::string>> states;
};
