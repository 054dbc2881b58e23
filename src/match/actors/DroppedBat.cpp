#include "match/actors/DroppedBat.h"

#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "match/actors/BatInHand.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

COMPONENT(DroppedBat)

namespace {

/// In metres: the height of the axis of a bat that lies on the ground.
constexpr float kRestHeight = 0.035f;
// In metres and seconds: the speed of the toss, gravity, and how long the bat rolls on.
constexpr float kTossed = 1.8f, kGravity = 9.81f, kRoll = 0.25f;
/// After this many seconds the bat disappears, but only once it is out of the picture.
constexpr float kFetched = 1.5f;

bool IsInShot(Vec3 place) {
  // A margin around the picture, as a share of its size, because a bat just outside the picture may still reach into
  // it.
  constexpr float kRoom = 0.1f;
  Ref<SceneCamera> camera = SceneCamera::Main();
  return camera && camera->Shows(place, kRoom);
}

}  // namespace

void DroppedBat::Leave(const Ref<Object>& bat, const Ref<Object>& hand) {
  Ref<MeshRenderer> held = bat && hand && bat->activeInHierarchy() ? bat->GetInChildren<MeshRenderer>() : nullptr;
  if (!held) return;
  const auto [grip, way] = Match::BatInHand(*hand);
  Ref<Object> dropped = Object::Create("DroppedBat", bat->parent()->parent());
  dropped->SetPosition(grip);
  Ref<MeshRenderer> copy = dropped->Add<MeshRenderer>();
  copy->mesh = held->mesh;
  copy->materials = held->materials;
  for (const Ref<Object>& bone : held->bones) {
    Ref<Object>& standIn = copy->bones.emplace_back(Object::Create("bone", dropped));
    if (!bone) continue;
    standIn->SetPosition(bone->position());
    standIn->SetRotation(bone->rotation());
  }

  Ref<DroppedBat> fall = dropped->Add<DroppedBat>();
  fall->from_ = grip;
  fall->awayFromPlate_ = grip.x > 0 ? 1 : -1;
  Vec3 rest(fall->awayFromPlate_ * std::abs(way.x), 0, way.z);
  fall->lying_ = AngleAxis(Angle(way, rest), glm::cross(way, rest));
}

void DroppedBat::OnUpdate() {
  using enum Match::StateType;
  Match::StateType state = Match::Instance::gameMgr ? Match::Instance::gameMgr->GetGameState() : None;
  fallen_ += Time::delta;
  bool isOver = Contains(std::array{None, BatterAdmission, PitchAndSteal, HomeRun, ChangeInning, WalkOff}, state);
  if (isOver || (fallen_ > kFetched && !IsInShot(object().position()))) return Destroy(object());

  const float fall = std::sqrt(2 * std::max(from_.y - kRestHeight, 0.01f) / kGravity);
  const float way = kTossed * (std::min(fallen_, fall) + kRoll / 2 * glm::smoothstep(fall, fall + kRoll, fallen_));
  object().SetRotation(Slerp(held_, lying_, Clamp01(fallen_ / fall)));
  float height = std::max(from_.y - kGravity / 2 * fallen_ * fallen_, kRestHeight);
  object().SetPosition({from_.x + awayFromPlate_ * way, height, from_.z - way / 3});
}
