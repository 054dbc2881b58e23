#include "engine/draw/SteadyMotion.h"

#include "engine/draw/SceneCamera.h"

COMPONENT(SteadyMotion)

namespace {

/// In degrees: more than this in one step is a cut, not a motion.
constexpr float kWidestTurn = 5;

bool isInStep = false;

std::vector<SteadyMotion*>& Shown() {
  static auto* shown = new std::vector<SteadyMotion*>;  // It outlives the world's objects.
  return *shown;
}

}  // namespace

void SteadyMotion::OnEnable() {
  camera_ = object().Get<SceneCamera>();
  before_ = after_ = Read();
  parent_ = nullptr;
  Shown().push_back(this);
}

void SteadyMotion::OnDisable() { std::erase(Shown(), this); }

SteadyMotion::Pose SteadyMotion::Read() const {
  return {object().localPosition, object().localRotation, camera_ ? camera_->fieldOfView : 0};
}

void SteadyMotion::Write(const Pose& pose) {
  object().localPosition = pose.position;
  object().localRotation = pose.rotation;
  if (camera_) camera_->fieldOfView = pose.fieldOfView;
}

void SteadyMotion::Skip(Vec3 way) {
  if (isInStep) before_.position += way;
}

void SteadyMotion::BeforeStep() {
  isInStep = true;
  for (SteadyMotion* one : Shown()) {
    one->before_ = one->Read();
    one->parent_ = one->object().parent();
  }
}

void SteadyMotion::AfterStep() {
  isInStep = false;
  for (SteadyMotion* one : Shown()) {
    Pose &before = one->before_, &after = one->after_ = one->Read();
    bool isTurnedAtOnce = Angle(before.rotation * kAxisForward, after.rotation * kAxisForward) > kWidestTurn;
    if (isTurnedAtOnce) before.rotation = after.rotation;
    if (Distance(before.position, after.position) > one->longestStep || (isTurnedAtOnce && one->camera_) ||
        std::abs(after.fieldOfView - before.fieldOfView) > kWidestTurn) {
      before = after;
    }
  }
}

void SteadyMotion::WhileBetweenSteps(float progress, const std::function<void()>& draw) {
  // The step is taken back in part, so that what the frame has moved since stays moved.
  float back = 1 - Clamp01(progress);
  std::vector<std::pair<Ref<SteadyMotion>, Pose>> truePoses;
  for (SteadyMotion* one : Shown()) {
    if (one->parent_ != one->object().parent()) continue;
    const Pose &before = one->before_, &after = one->after_, now = one->Read();
    truePoses.emplace_back(one, now);
    one->Write({now.position + (before.position - after.position) * back,
                Slerp(kNoRotation, before.rotation * glm::inverse(after.rotation), back) * now.rotation,
                now.fieldOfView + (before.fieldOfView - after.fieldOfView) * back});
  }
  Guarded("drawing", draw);
  for (const auto& [one, pose] : truePoses) {
    if (one) one->Write(pose);
  }
}
