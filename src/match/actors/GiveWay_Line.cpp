#include "engine/anim/Animator.h"
#include "match/actors/GiveWay.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;

namespace {

/// Moves the catcher aside if the batter stands in front of his throwing arm, so that his throw back to the pitcher
/// does not pass over the batter.
std::optional<Vec3> PlaceBesideBatter(const Player& catcher, const GameManager& game) {
  // In metres: how far to the side the catcher moves.
  constexpr float kAside = 0.45f;
  Ref<Player> batter = game.playerMgr.batter();
  const bool isLeft = catcher.isLeftHand && catcher.isMyPlayer();
  const bool throwsBack = catcher.parameter->GetParameterBOOL(E_PARAMETER_DEFENDER::bCatcherCatchEnd) &&
                          game.ballMgr.ballType != BallType::ThrowBall;
  if (!throwsBack || !batter || batter->isLeftHand == isLeft) return {};
  return Vec3(isLeft ? kAside : -kAside, 0, 0);
}

}  // namespace

std::optional<Vec3> GiveWay::PlaceOutOfLine(const Player& fielder, const GameManager& game) {
  if (fielder.playerRole == E_PLAYER_POSITION::ePP_C) return PlaceBesideBatter(fielder, game);
  // In metres. A runner nearer than `kBeside` stands beside the fielder. The fielder's line to the pitcher needs
  // `kRoom` on either side, and `kArm` more on the side of his throwing arm.
  constexpr float kBeside = 1.5f, kRoom = 0.7f, kArm = 0.4f;
  Ref<Player> pitcher = game.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_P);
  Ref<Elbowroom> room = RoomOf(&fielder);
  // The play is not over just because the runners are at rest: on a pick-off the runner is back before the throw comes.
  bool isOver = game.playerMgr.IsEnableTurnEnd() && game.defenseAIMgr.play().BallCatchDone;
  if (!pitcher || !room || fielder.isPitcher() || !isOver) return {};
  Vec3 place = Flat(fielder.GetPosition()), line = Normalized(Flat(pitcher->GetPosition()) - place);
  Vec3 towardsArm = glm::cross(kAxisUp, line) * (fielder.isLeftHand ? -1.f : 1.f);
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<Player> runner = game.playerMgr.GetPlayer(role);
    if (!runner || !runner->playerObject || !runner->playerObject->activeInHierarchy()) continue;
    Vec3 way = Flat(runner->GetFootStepPos()) - place;
    if (Magnitude(way) > kBeside) continue;
    // A fielder who is still moving may be about to tag or to throw, so he stays where he is drawn.
    if (!fielder.animator->isAtEase()) return room->liking;
    float aside = glm::dot(way - room->liking, towardsArm);
    float wanted = aside > 0 ? std::max(aside, kRoom + kArm) : std::min(aside, -kRoom);
    return room->liking + towardsArm * (aside - wanted);
  }
  return {};
}
