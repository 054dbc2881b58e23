/*
 * Tells the maps of the infield which player a marker stands for, whether he is still running, how
 * fast he is and where to draw him.
 */
#include "match/presentation/controls/running/Minimap.h"

#include "match/actors/PlayerManager.h"
#include "match/core/Bases.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/running/PlayerAIAttack.h"

namespace Match::Minimap {

Ref<Player> PlayerOf(int marker) {
  const GameManager& match = *Instance::gameMgr;
  return marker == kBatter ? match.attackTeam->curBatter() : match.playerMgr.GetPlayer(At(kRunnerRoles, marker));
}

// A null player counts as not shown, so the result of `PlayerOf` can be passed in unchecked.
bool IsShowRunner(const Ref<Player>& player) {
  Ref<PlayerAIAttack> runner = player ? player->aiAttack() : nullptr;
  return runner && !runner->play().isOut && !runner->play().isScore && player->runState != E_RUN_STATE::None;
}

float SpeedOf(const Player& player) { return player.playerStatus->GetStatus(PlayerStatusType::C_Speed); }

Vec3 PlaceOf(const Player& player, Vec2 minimapSize) {
  using enum BaseType;
  using Utility::GetBasePos;
  // First to third base gives the width, home to second the depth. Feet at a quarter of that width
  // land at x = 50 on a map 200 wide.
  Vec2 stadiumSize{GetBasePos(Base_1).x - GetBasePos(Base_3).x, GetBasePos(Base_2).z - GetBasePos(Base_H).z};
  Vec3 feet = player.GetFootStepPos();
  return {Vec2(feet.x, feet.z) * minimapSize / stadiumSize, 0};
}

}  // namespace Match::Minimap
