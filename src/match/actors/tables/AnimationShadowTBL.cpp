/*
 * Fills the set of type and state-name pairs; rows whose type is none or max are skipped.
 */
#include "match/actors/tables/AnimationShadowTBL.h"

TABLE(AnimationShadowTBL)

bool AnimationShadowTBL::Load() {
  return ReadRows([this](const Row& row) {
    auto type = row.Enum<AnimationShadowType>(0);
    if (type > AnimationShadowType::none && type < AnimationShadowType::max) states.emplace(type, row.Text(1));
  });
}
