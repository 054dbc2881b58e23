#include "engine/anim/Animator.h"
#include "match/actors/GiveWay.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

using namespace Match;

namespace {

/// The catcher throws the ball back beside a batter who stands in front of his arm, not over him.
std::optional<Vec3> PlaceBesideBatter(const Player& catcher, const GameManager& game) {
  // In metres.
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
  // In metres: who is so near is beside him. He wants so much room between a runner and his line to the pitcher, and
  // more where his throwing arm is on that side.
  constexpr float kBeside = 1.5f, kRoom = 0.7f, kArm = 0.4f;
  Ref<Player> pitcher = game.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_P);
  Ref<Elbowroom> room = RoomOf(&fielder);
  // On a pick-off the runner is back before the throw comes.
  bool isOver = game.playerMgr.IsEnableTurnEnd() && game.defenseAIMgr.play().BallCatchDone;
  if (!pitcher || !room || fielder.isPitcher() || !isOver) return {};
  Vec3 place = Flat(fielder.GetPosition()), line = Normalized(Flat(pitcher->GetPosition()) - place);
  Vec3 towardsArm = glm::cross(kAxisUp, line) * (fielder.isLeftHand ? -1.f : 1.f);
  for (E_PLAYER_POSITION role : kAttackerRoles) {
    Ref<Player> runner = game.playerMgr.GetPlayer(role);
    if (!runner || !runner->playerObject || !runner->playerObject->activeInHierarchy()) continue;
    Vec3 way = Flat(runner->GetFootStepPos()) - place;
    if (Magnitude(way) > kBeside) continue;
    // He may still lay a tag, or throw by now.
    if (!fielder.animator->isAtEase()) return room->liking;
    float aside = glm::dot(way - room->liking, towardsArm);
    float wanted = aside > 0 ? std::max(aside, kRoom + kArm) : std::min(aside, -kRoom);
    return room->liking + towardsArm * (aside - wanted);
  }
  return {};
}
