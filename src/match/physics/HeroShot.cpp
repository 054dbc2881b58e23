#include "match/physics/HeroShot.h"

#include "engine/draw/Elbowroom.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/Object.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

namespace Match {
namespace {

constexpr Vec3 kMound{0, 0, 18.4f};
/// In metres: how far the cameraman is, and how high he holds the camera.
constexpr float kDistance = 9, kEyeHeight = 1.5f;
/// In degrees: he stays on the infield's side of the man, and so off the walls.
constexpr float kFarthestRound = 60;
/// In metres: what stands nearer to the camera than this before the man is cut away.
constexpr float kRoomBeforeHim = 0.9f;
/// In metres: from the middle of one man to that of the next, when neither covers the other.
constexpr float kShoulders = 0.7f;
/// In metres, from bottom to top of the shot, which closes in so many seconds.
constexpr float kFirstHeight = 2.5f, kLastHeight = 1.8f, kClosingTime = 2.5f;
/// In metres, of a man who stands, and below his neck.
constexpr float kChest = 1.3f, kBelowNeck = 0.2f;
/// How much of the way the look makes up in a second.
constexpr float kPanPace = 5;

/// Where he is seen to stand.
Vec3 PlaceOf(const Player& man) {
  Ref<Elbowroom> room = man.playerObject->Get<Elbowroom>();
  return Flat(man.GetFootStepPos()) + (room ? room->aside() : Vec3(0));
}

Vec3 ChestOf(const Player& man) {
  float height = man.playerNeck ? man.playerNeck->position().y - kBelowNeck : kChest;
  return PlaceOf(man) + kAxisUp * height;
}

Vec3 AtLeast(Vec3 place, float height) { return {place.x, std::max(place.y, height), place.z}; }

std::vector<Vec3> OthersThan(const Player& man) {
  const PlayerManager& players = Instance::gameMgr->playerMgr;
  std::vector<Vec3> others;
  auto add = [&](E_PLAYER_POSITION role) {
    Ref<Player> player = players.GetPlayer(role);
    if (player && player->playerObject && player.get() != &man) others.push_back(PlaceOf(*player));
  };
  for (E_PLAYER_POSITION role : kFielderRoles) add(role);
  for (E_PLAYER_POSITION role : kRunnerRoles) add(role);
  add(E_PLAYER_POSITION::ePP_BATTER);
  return others;
}

/// In metres: how far beside him the next man is seen of those before him who are too near to be cut away.
float RoomBeside(Vec3 man, Vec3 toCamera, const std::vector<Vec3>& others) {
  float room = kShoulders;
  for (Vec3 other : others) {
    float before = glm::dot(other - man, toCamera);
    if (before > 0 && before < kRoomBeforeHim) room = std::min(room, Distance(other, man + toCamera * before));
  }
  return room;
}

/// As far round to his face as the cameraman gets, or beside that if somebody is in the way.
Vec3 PlaceBefore(const Player& man, Vec3 chest) {
  Vec3 place = Flat(chest), toMound = kMound - place, open = Magnitude(toMound) > kDistance ? toMound : -place;
  float face = SignedAngle(open, Flat(man.playerObject->rotation() * kAxisForward));
  std::vector<Vec3> others = OthersThan(man);
  Vec3 best{0};
  float mostRoom = -1;
  for (float aside : {0, 25, -25, 50, -50, 75, -75, 100, -100}) {
    float round = glm::clamp(face + aside, -kFarthestRound, kFarthestRound);
    Vec3 toCamera = AngleAxis(round, kAxisUp) * Normalized(open);
    float room = RoomBeside(place, toCamera, others);
    if (room > mostRoom) best = toCamera, mostRoom = room;
  }
  return place + best * kDistance + kAxisUp * kEyeHeight;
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
