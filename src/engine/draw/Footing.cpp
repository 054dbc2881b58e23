#include "engine/draw/Footing.h"

COMPONENT(Footing)

namespace {

// In metres above the ground: a toe or an ankle below this bears weight, and hips below this slide on purpose.
constexpr float kPlantedToe = 0.045f, kPlantedAnkle = 0.105f, kLowestHips = 0.33f;
// In metres from the clip's place: a foot steps when it is dragged so far, or rests so far off; it is never farther.
constexpr float kDraggedTooFar = 0.2f, kRestsTooFar = 0.06f, kFarthest = 0.3f;
// In metres a second: a slower foot rests, a faster one was put elsewhere, and one in the air catches up at this.
constexpr float kResting = 0.03f, kPutElsewhere = 25, kCatchUp = 1.6f;
constexpr float kStepTime = 0.18f, kStepHeight = 0.06f;

/// In degrees away from straight, for bones of these lengths whose ends are `reach` apart.
float KneeBend(float thigh, float calf, float reach) {
  return glm::degrees(
      std::acos(std::clamp((reach * reach - thigh * thigh - calf * calf) / (2 * thigh * calf), -1.f, 1.f)));
}

}  // namespace

void Footing::AddLeg(Ref<Object> thigh, Ref<Object> calf, Ref<Object> foot, Ref<Object> toe) {
  if (thigh && calf && foot && toe) legs_.push_back({thigh, calf, foot, toe});
}

void Footing::Follow() {
  for (Leg& leg : legs_) leg.Follow(object().position().y, std::ranges::none_of(legs_, &Leg::isStepping));
}

void Footing::Leg::Follow(float ground, bool mayStep) {
  Vec3 ankle = foot->position(), tip = toe->position();
  Vec3 ankleWay = Flat(ankle - std::exchange(lastAnkle, ankle)), tipWay = Flat(tip - std::exchange(lastToe, tip));
  // A foot may pivot on either end.
  Vec3 slip = Magnitude(ankleWay) < Magnitude(tipWay) ? ankleWay : tipWay;
  float speed = Magnitude(slip) / Time::delta;
  bool isPlanted =
      (tip.y - ground < kPlantedToe || ankle.y - ground < kPlantedAnkle) && thigh->position().y - ground > kLowestHips;

  if (speed > kPutElsewhere) {
    behind = Vec3(0);
    stepLeft = 0;
  } else if (isStepping()) {
    behind = Lerp(behind, Vec3(0), Time::delta / stepLeft);
    stepLeft = std::max(stepLeft - Time::delta, 0.f);
  } else if (isPlanted) {
    behind = MoveTowards(Vec3(0), behind - slip, kFarthest);
    if (mayStep && Magnitude(behind) > (speed < kResting ? kRestsTooFar : kDraggedTooFar)) stepLeft = kStepTime;
  } else {
    behind = MoveTowards(behind, Vec3(0), kCatchUp * Time::delta);
  }
}

void Footing::Leg::Bend() const {
  Vec3 hip = thigh->position(), knee = calf->position(), ankle = foot->position();
  Vec3 goal = ankle + behind + kAxisUp * kStepHeight * std::sin(glm::radians(180 * stepLeft / kStepTime));
  Quat sole = foot->rotation();
  auto bendFor = [&](Vec3 end) { return KneeBend(Distance(hip, knee), Distance(knee, ankle), Distance(hip, end)); };
  calf->localRotation *= AngleAxis(bendFor(goal) - bendFor(ankle), kAxisRight);
  Vec3 from = foot->position() - hip, to = goal - hip;
  thigh->SetRotation(AngleAxis(Angle(from, to), glm::cross(from, to)) * thigh->rotation());
  foot->SetRotation(sole);
}

void Footing::PlantFeet(OnePicture& picture) {
  for (Footing* one : Running()) {
    if (Time::delta > 0) one->Follow();
    for (const Leg& leg : one->legs_) {
      if (leg.behind == Vec3(0) && !leg.isStepping()) continue;
      for (const Ref<Object>& bone : {leg.thigh, leg.calf, leg.foot}) picture.Keep(*bone);
      leg.Bend();
    }
  }
}
