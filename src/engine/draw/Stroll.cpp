#include "engine/draw/Stroll.h"

#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"

COMPONENT(Stroll)

namespace {

// In metres. If the game puts a figure somewhere else within one frame, it is drawn walking there. A figure counts as
// put there if it has moved kUnexplained farther in that frame than a sprinter could. If its new place is more than
// kLongestStroll away, it is drawn there at once.
constexpr float kUnexplained = 0.06f, kLongestStroll = 6;
// In metres a second.
constexpr float kFastestRunner = 10, kSlowestStroll = 0.7f, kFastestStroll = 4;
/// In seconds: about how long a figure takes to walk to its new place. It takes kHurriedTime if it is already in the
/// middle of an action there.
constexpr float kWayTime = 0.9f, kHurriedTime = 0.35f;
/// In metres: a shorter way is a step or two, which the feet take by themselves.
constexpr float kWorthWalking = 0.35f;
/// In metres a second: a figure that the game moves faster is running.
constexpr float kRunning = 0.8f;
// kPickUp is how many metres a second a runner gains in each second. If he is drawn behind his true place, he runs
// kMakesUp metres a second faster until he has made up for it, and is never more than kFarthestBehind metres behind.
constexpr float kPickUp = 13, kMakesUp = 1.3f, kFarthestBehind = 2;
/// A figure takes kFallIn seconds to change from its pose into the walk, or longer if its hips have to rise far for
/// that: they rise by kGetsUp metres a second.
constexpr float kFallIn = 0.14f, kGetsUp = 0.5f;

}  // namespace

void Stroll::OnEnable() {
  isSeen_ = false;
  Listed::OnEnable();
}

void Stroll::Follow(bool isCut) {
  Vec3 place = Flat(body ? body->position() : object().position()), spot = Flat(object().position());
  Vec3 way = place - std::exchange(place_, place), ledBy = spot - std::exchange(spot_, spot);
  if (std::exchange(isSeen_, true) && !isCut) return CatchUp(way, ledBy);
  behind_ = Vec3(0);
  walking_ = 0;
  pace_ = kFastestRunner;
}

void Stroll::CatchUp(Vec3 way, Vec3 ledBy) {
  Ref<Animator> animator = object().Get<Animator>();
  bool isPut = Magnitude(way) > kFastestRunner * Time::delta + kUnexplained;
  float speed = isPut || !animator || !animator->isOnGaits() ? 0 : Magnitude(ledBy) / Time::delta;
  // A clip may carry the body away from its object. When the clip ends, the object jumps to the body, which stays where
  // it is. That jump is not running, so the lower one of their two speeds counts.
  float stride = Magnitude(way) / Time::delta;
  bool isRunning = speed > kRunning;
  bool isAtEase = !animator || animator->isAtEase();
  Vec3 before = behind_;
  if (isPut) {
    behind_ -= way;
    if (Magnitude(behind_) > kLongestStroll) behind_ = Vec3(0);
  } else if (float possible = pace_ + kPickUp * Time::delta; isRunning && std::min(speed, stride) > possible) {
    behind_ = MoveTowards(Vec3(0), behind_ - way * (1 - possible / stride), kFarthestBehind);
  }
  float distance = Magnitude(behind_);
  float gain = isRunning ? kMakesUp
                         : std::clamp(distance / (isAtEase ? kWayTime : kHurriedTime), kSlowestStroll, kFastestStroll);
  behind_ = MoveTowards(behind_, Vec3(0), gain * Time::delta);
  Vec3 drawnWay = (isPut ? way : isRunning ? ledBy : Vec3(0)) + behind_ - before;
  pace_ = Magnitude(isPut ? drawnWay : way + behind_ - before) / Time::delta;

  bool walks = isRunning ? walking_ > 0 || distance > 0 : distance > (walking_ > 0 ? kWorthWalking / 3 : kWorthWalking);
  if (walks || walking_ > 0) Walk(drawnWay, walks);
}

void Stroll::Walk(Vec3 way, bool goesOn) {
  FindLegs();
  walking_ = MoveTowards(walking_, goesOn, Time::delta / SecondsToFallIn());
  if (!gaits_) return;
  Quat facing = object().rotation() * object().Get<Animator>()->twist();
  gaits_->Advance(Time::delta, glm::conjugate(facing) * way / Time::delta);
}

void Stroll::FindLegs() {
  Ref<Animator> animator = object().Get<Animator>();
  Ptr<const AnimatorController> controller = animator ? animator->controller() : nullptr;
  bool isNew = std::exchange(controller_, controller) != controller;
  if (isNew) {
    gaits_.reset();
    bones_.clear();
  }
  if (!controller || controller->gaits.empty()) return;
  if (isNew || walking_ == 0) gaits_.emplace(controller->gaits);
  if (!isNew) return;
  for (const std::string& name : gaits_->skeleton()->names) bones_.push_back(object().Find(name));
}

float Stroll::SecondsToFallIn() const {
  Ref<Object> pelvis = gaits_ ? bones_.front() : nullptr;
  return pelvis ? std::max(kFallIn, (gaits_->Pelvis().y - pelvis->localPosition.y) / kGetsUp) : kFallIn;
}

void Stroll::PutOnTheWay(OnePicture& picture) const {
  if (behind_ == Vec3(0) && walking_ == 0) return;
  picture.Move(object(), behind_);
  if (walking_ == 0 || !gaits_ || !bones_.front()) return;
  bones_.front()->PoseBones();
  float share = glm::smoothstep(0.f, 1.f, walking_);
  Ref<Animator> animator = object().Get<Animator>();
  Quat twist = animator ? animator->twist() : kNoRotation;
  for (int bone = 0; bone < Count(bones_); ++bone) {
    if (!bones_[bone]) continue;
    picture.Keep(*bones_[bone]);
    Quat turn = bone == 0 ? twist * gaits_->Rotation(bone) : gaits_->Rotation(bone);
    bones_[bone]->localRotation = Lerp(bones_[bone]->localRotation, turn, share);
  }
  bones_.front()->localPosition.y = Lerp(bones_.front()->localPosition.y, gaits_->Pelvis().y, share);
}

void Stroll::MoveOnTheWay(bool isCut, OnePicture& picture) {
  if (Time::delta > 0) {
    for (Stroll* one : Running()) one->Follow(isCut);
  }
  for (Stroll* one : Running()) one->PutOnTheWay(picture);
}
