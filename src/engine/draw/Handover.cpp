#include "engine/draw/Handover.h"

#include "engine/draw/SceneCamera.h"

COMPONENT(Handover)

namespace {

// In metres a second.
constexpr float kSlowest = 5, kFastest = 45;
/// In metres; within the second it may come from any side, and beyond that from so many degrees off its heading.
constexpr float kLongestWay = 12, kAtHand = 2, kWidestMiss = 40;
/// In metres a second, and metres above the straight line for each metre of it.
constexpr float kTossSpeed = 24, kTossHeight = 0.06f;

int drawing = 0;

}  // namespace

void Handover::SendAnother(Vec3 from, const Ref<Object>& hand) {
  Ref<SceneCamera> camera = SceneCamera::Main();
  if (!camera || !camera->Shows(object().position())) toss_ = {from, hand};
}

void Handover::LeaveHand() {
  toss_.reset();
  behind_ = Vec3(0);
}

void Handover::FollowToss(Vec3 place) {
  auto& [from, hand, progress] = *toss_;
  Vec3 goal = hand ? hand->position() : place;
  float way = Distance(from, goal);
  progress += kTossSpeed * Time::delta / std::max(way, kAtHand);
  behind_ = Lerp(from, goal, progress) + 4 * kTossHeight * way * progress * (1 - progress) * kAxisUp - place;
  if (progress >= 1) toss_.reset();
}

void Handover::Follow(bool isCut) {
  Vec3 place = object().position(), way = place - std::exchange(place_, place);
  Ref<Object> holder = object().parent();
  bool isHandedOver = std::exchange(holder_, holder) != holder && holder;
  bool wasShown = std::exchange(drawing_, drawing) == drawing - 1;
  if (isCut || !wasShown) {
    behind_ = Vec3(0);
    speed_ = 0;
    toss_.reset();
    return;
  }
  if (toss_) return FollowToss(place);
  if (isHandedOver) {
    behind_ -= way;
    // What was not on its way there is another of its kind.
    bool comes = Magnitude(behind_) < kAtHand || Angle(heading_, -behind_) < kWidestMiss;
    if (!comes || Magnitude(behind_) > kLongestWay) behind_ = Vec3(0);
    speed_ = std::clamp(speed_, kSlowest, kFastest);
  } else if (behind_ == Vec3(0)) {
    speed_ = Magnitude(way) / Time::delta;
    heading_ = way;
  }
  if (!holder) behind_ = Vec3(0);
  behind_ = MoveTowards(behind_, Vec3(0), speed_ * Time::delta);
}

void Handover::MoveOnTheWay(bool isCut, OnePicture& picture) {
  if (Time::delta > 0) {
    ++drawing;
    for (Handover* one : Running()) one->Follow(isCut);
  }
  for (Handover* one : Running()) picture.Move(one->object(), one->behind_);
}
