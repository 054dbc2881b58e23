#include "match/actors/BatInHand.h"

#include "match/actors/Player.h"

namespace Match {
namespace {

/// The grip and the direction of the bat, in the coordinates of the right hand; for the left hand they are mirrored.
constexpr Vec3 kGrip{0.047f, -0.081f, 0}, kWay{0.342f, -0.287f, 0.894f};
// Where the barrel begins and ends, in metres from the grip.
constexpr float kBarrel = 0.45f, kTip = 0.79f;

const Object& LowerHand(const Player& batter) {
  return *batter.playerObject->Find(batter.isLeftHand ? "Bip001 R Hand" : "Bip001 L Hand");
}

}  // namespace

BatInHand::BatInHand(const Object& hand) {
  const Vec3 side(hand.name.find(" L ") == std::string::npos ? 1 : -1, 1, 1);
  grip = hand.position() + hand.rotation() * (kGrip * side);
  way = hand.rotation() * (kWay * side);
}

BatInHand::BatInHand(const Player& batter) : BatInHand(LowerHand(batter)) {}

Vec3 BatInHand::BarrelNear(Vec2 pitch) const {
  float along = glm::dot(pitch - Vec2(grip), Vec2(way)) / glm::dot(Vec2(way), Vec2(way));
  return grip + way * std::clamp(along, kBarrel, kTip);
}

}  // namespace Match
