#include "engine/draw/SteadyMotion.h"

#include "engine/draw/SceneCamera.h"

COMPONENT(SteadyMotion)

namespace {

/// In degrees: an object that turns farther than this in one step is drawn in its new direction at once.
constexpr float kWidestTurn = 5;

bool isInStep = false;

}  // namespace

void SteadyMotion::OnEnable() {
  camera_ = object().Get<SceneCamera>();
  before_ = after_ = Read();
  parent_ = nullptr;
  Listed::OnEnable();
}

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

void SteadyMotion::Rest() { before_ = after_ = Read(); }

void SteadyMotion::BeforeStep() {
  isInStep = true;
  for (SteadyMotion* one : Running()) {
    one->before_ = one->Read();
    one->parent_ = one->object().parent();
  }
}

void SteadyMotion::AfterStep() {
  isInStep = false;
  for (SteadyMotion* one : Running()) {
    Pose &before = one->before_, &after = one->after_ = one->Read();
    bool isTurnedAtOnce = Angle(before.rotation * kAxisForward, after.rotation * kAxisForward) > kWidestTurn;
    if (isTurnedAtOnce) before.rotation = after.rotation;
    if (Distance(before.position, after.position) > one->longestStep || (isTurnedAtOnce && one->camera_) ||
        std::abs(after.fieldOfView - before.fieldOfView) > kWidestTurn) {
      before = after;
    }
  }
}

void SteadyMotion::MoveBetweenSteps(float progress, OnePicture& picture) {
  // Undoes a part of the last fixed step, so that the object is seen between its places before and after it. Any
  // movement since that step stays as it is.
  float back = 1 - Clamp01(progress);
  for (SteadyMotion* one : Running()) {
    if (one->parent_ != one->object().parent()) continue;
    const Pose &before = one->before_, &after = one->after_, now = one->Read();
    picture.Keep(one->object());
    if (one->camera_) picture.KeepView(*one->camera_);
    one->Write({now.position + (before.position - after.position) * back,
                Slerp(kNoRotation, before.rotation * glm::inverse(after.rotation), back) * now.rotation,
                now.fieldOfView + (before.fieldOfView - after.fieldOfView) * back});
  }
}
