#include "match/actors/AIRotator.h"

#include "engine/scene/Object.h"
#include "match/physics/PhysicsUtil.h"

namespace {

// In degrees: the farthest that a thrower turns towards the side of his throwing arm, which is against the swing of the
// throw. If the target is farther round on that side, he turns the other way.
constexpr float kLongestTurnAgainstArm = 120;

/// `angle` is positive for a target on the thrower's left.
bool TurnsRight(float angle, bool isLeftHand) {
  if (isLeftHand) return angle <= 0 || (angle > kLongestTurnAgainstArm && angle < 180);
  return angle < 0 && !(angle < -kLongestTurnAgainstArm && angle > -180);
}

}  // namespace

void AIRotator::SetTarget(const Ref<Object>& target) { targetTransform = target; }

void AIRotator::ResetRotator() {
  IsStart = false;
  qMid.reset();
}

void AIRotator::SetRotate(Quat start, Quat end, float fTime, float fStart) {
  if (!targetTransform) return;
  IsStart = true;
  fCurTime = 0;
  fTargetTime = fTime;
  fStartTime = fStart;
  qStart = start;
  qEnd = end;
  qMid.reset();
  targetTransform->SetRotation(start);
}

void AIRotator::SetRotate(Vec3 end, float fTime, float fStart) {
  if (targetTransform) SetRotate(LookRotation(targetTransform->forward()), LookRotation(Flat(end)), fTime, fStart);
}

void AIRotator::SetRotate(Vec3 start, Vec3 end, float fTime) {
  SetRotate(LookRotation(start), LookRotation(end), fTime);
}

void AIRotator::SetRotateThrow(Vec3 end, float fTime, bool LeftHand) {
  if (!targetTransform) return;
  float angle = PhysicsUtil::GetAngleXZ(targetTransform->forward(), Flat(end));
  SetRotate(end, fTime);
  if (angle == 0 || std::isnan(angle)) return;
  qMid = LookRotation(PhysicsUtil::CalcMidRotPosition(qStart, qEnd, TurnsRight(angle, LeftHand)));
}

void AIRotator::UpdateFixedStep() {
  if (!IsStart || !targetTransform) return;
  fCurTime += Time::delta;
  if (fStartTime > 0) {
    if (fCurTime < fStartTime) return;
    fCurTime = 0;
    fStartTime = kAtOnce;
  }
  IsStart = fCurTime <= fTargetTime;
  float t = fCurTime < fTargetTime ? fCurTime / fTargetTime : 1;
  if (!qMid) return targetTransform->SetRotation(Lerp(qStart, qEnd, t));
  targetTransform->SetRotation(t <= 0.5f ? Lerp(qStart, *qMid, 2 * t) : Lerp(*qMid, qEnd, 2 * t - 1));
}
