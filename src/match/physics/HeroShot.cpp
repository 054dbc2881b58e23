#include "match/physics/HeroShot.h"

#include "engine/draw/SceneCamera.h"
#include "engine/scene/Object.h"
#include "match/actors/Player.h"

namespace Match {
namespace {

constexpr Vec3 kMound{0, 0, 18.4f};
/// In metres: how far the cameraman is, and how high he holds the camera.
constexpr float kDistance = 9, kEyeHeight = 1.5f;
/// In degrees: he stays on the infield's side of the man, and so off the walls.
constexpr float kFarthestRound = 55;
/// In metres: what stands nearer to the camera than this before the man is cut away.
constexpr float kRoomBeforeHim = 0.9f;
/// In metres, from bottom to top of the shot, which closes in so many seconds.
constexpr float kFirstHeight = 2.5f, kLastHeight = 1.8f, kClosingTime = 2.5f;
/// In metres, of a man who stands, and below his neck.
constexpr float kChest = 1.3f, kBelowNeck = 0.2f;
/// How much of the way the look makes up in a second.
constexpr float kPanPace = 5;

Vec3 ChestOf(const Player& man) {
  float height = man.playerNeck ? man.playerNeck->position().y - kBelowNeck : kChest;
  return Flat(man.GetFootStepPos()) + kAxisUp * height;
}

Vec3 AtLeast(Vec3 place, float height) { return {place.x, std::max(place.y, height), place.z}; }

/// As far round to his face as the cameraman gets.
Vec3 PlaceBefore(const Player& man, Vec3 chest) {
  Vec3 toMound = Flat(kMound - chest), open = Magnitude(toMound) > kDistance ? toMound : Flat(-chest);
  float round = SignedAngle(open, Flat(man.playerObject->rotation() * kAxisForward));
  Vec3 side = AngleAxis(glm::clamp(round, -kFarthestRound, kFarthestRound), kAxisUp) * Normalized(open);
  return Flat(chest) + side * kDistance + kAxisUp * kEyeHeight;
}

}  // namespace

void HeroShot::Begin(SceneCamera& camera, const Ref<Player>& player) {
  Object& eye = camera.object();
  hero = player;
  time = 0;
  before = {eye.position(), eye.rotation(), camera.fieldOfView, camera.nearClip};
  chest = ChestOf(*hero);
  eye.SetPosition(PlaceBefore(*hero, chest));
  Update(camera);
}

void HeroShot::Update(SceneCamera& camera) {
  time += Time::fixedDelta;
  chest = Lerp(chest, ChestOf(*hero), kPanPace * Time::fixedDelta);
  Object& eye = camera.object();
  float distance = Distance(eye.position(), chest);
  float height = Lerp(kFirstHeight, kLastHeight, glm::smoothstep(0.f, kClosingTime, time));
  // Any lower, the shot would see where its near plane cuts the ground.
  eye.LookAt(AtLeast(chest, height / 2));
  camera.fieldOfView = 2 * glm::degrees(std::atan2(height / 2, distance));
  camera.nearClip = std::max(distance - kRoomBeforeHim, kRoomBeforeHim);
}

void HeroShot::End(SceneCamera& camera) {
  hero = nullptr;
  camera.object().SetPosition(before.position);
  camera.object().SetRotation(before.rotation);
  camera.fieldOfView = before.fieldOfView;
  camera.nearClip = before.nearClip;
}

}  // namespace Match
