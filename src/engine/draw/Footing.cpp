#include "engine/draw/Footing.h"

COMPONENT(Footing)

namespace {

// In metres above the ground. A foot is planted if its toe is below kPlantedToe or its ankle below kPlantedAnkle. A
// figure whose hips are below kLowestHips slides or lies, and its feet are not held in place.
constexpr float kPlantedToe = 0.045f, kPlantedAnkle = 0.105f, kLowestHips = 0.33f;
// A planted foot stays where it is, although the clip or the game moves the figure on. Once it is kDraggedTooFar metres
// away from its place in the clip, it takes a step to that place. If the place has come to rest, kRestsTooFar is
// enough. The foot is never farther away than kFarthest.
constexpr float kDraggedTooFar = 0.2f, kRestsTooFar = 0.06f, kFarthest = 0.3f;
// Speeds in metres a second. A foot's place in the clip has come to rest if it is slower than kResting. If it is faster
// than kPutElsewhere, the game has put the figure elsewhere. A foot in the air returns to its place in the clip at the
// speed kCatchUp, or goes to something that it is to touch, such as a base, at the speed kReachOut.
constexpr float kResting = 0.03f, kPutElsewhere = 25, kCatchUp = 1.6f, kReachOut = 4;
constexpr float kStepTime = 0.18f, kStepHeight = 0.06f;
// In metres. A foot goes to touch a thing that is nearer than kFootReach. The other foot takes over once it is nearer
// by more than kWorthChanging. kHalfShoe is half the width of a shoe.
constexpr float kFootReach = 0.5f, kWorthChanging = 0.15f, kHalfShoe = 0.05f;
/// Where the tip of the shoe is, as a part of the way from the ankle to the ball of the foot.
constexpr float kTip = 1.5f;

/// How many degrees a knee is away from straight, if hip and ankle are `reach` apart.
float KneeBend(float thigh, float calf, float reach) {
  return glm::degrees(
      std::acos(std::clamp((reach * reach - thigh * thigh - calf * calf) / (2 * thigh * calf), -1.f, 1.f)));
}

}  // namespace

void Footing::AddLeg(Ref<Object> thigh, Ref<Object> calf, Ref<Object> foot, Ref<Object> toe) {
  if (thigh && calf && foot && toe) legs_.push_back({thigh, calf, foot, toe});
}

Vec3 Footing::Leg::WayToEdge(const Slab& slab) const {
  Vec3 heel = Flat(foot->position()), sole = (Flat(toe->position()) - heel) * kTip, middle = Flat(slab.middle);
  Vec3 nearest = heel + sole * Clamp01(glm::dot(middle - heel, sole) / std::max(glm::dot(sole, sole), 0.001f));
  Vec3 inwards = middle - nearest;
  return Normalized(inwards) * (Magnitude(inwards) - slab.radius - kHalfShoe);
}

void Footing::KeepBeside() {
  Leg* touching = nullptr;
  float shortest = kFootReach;
  for (Leg& leg : legs_) {
    bool wasTouching = std::exchange(leg.wanted, Vec3(0)) != Vec3(0);
    if (!slab || !staysBeside) continue;
    float way = Magnitude(leg.WayToEdge(*slab)) - wasTouching * kWorthChanging;
    if (way >= shortest) continue;
    shortest = way;
    touching = &leg;
  }
  if (touching) touching->wanted = touching->WayToEdge(*slab);
}

void Footing::Follow() {
  KeepBeside();
  for (Leg& leg : legs_) leg.Follow(object().position().y, std::ranges::none_of(legs_, &Leg::isStepping));
  for (Leg& leg : legs_) leg.StandOn(slab);
}

void Footing::Leg::Follow(float ground, bool mayStep) {
  Vec3 ankle = foot->position(), tip = toe->position();
  Vec3 ankleWay = Flat(ankle - std::exchange(lastAnkle, ankle)), tipWay = Flat(tip - std::exchange(lastToe, tip));
  // A foot may pivot on the heel or on the toes, so it has slipped only as far as the end that moved less.
  Vec3 slip = Magnitude(ankleWay) < Magnitude(tipWay) ? ankleWay : tipWay;
  float speed = Magnitude(slip) / Time::delta;
  bool isPlanted =
      (tip.y - ground < kPlantedToe || ankle.y - ground < kPlantedAnkle) && thigh->position().y - ground > kLowestHips;

  if (speed > kPutElsewhere) {
    behind = wanted;
    stepLeft = 0;
  } else if (isStepping()) {
    behind = Lerp(behind, wanted, Time::delta / stepLeft);
    stepLeft = std::max(stepLeft - Time::delta, 0.f);
  } else if (isPlanted) {
    behind = MoveTowards(wanted, behind - slip, kFarthest);
    float astray = Distance(behind, wanted);
    if (mayStep && astray > (speed < kResting ? kRestsTooFar : kDraggedTooFar)) stepLeft = kStepTime;
  } else {
    behind = MoveTowards(behind, wanted, (wanted == Vec3(0) ? kCatchUp : kReachOut) * Time::delta);
  }
}

void Footing::Leg::StandOn(const std::optional<Slab>& slab) {
  raised = 0;
  if (!slab || thigh->position().y - slab->middle.y < kLowestHips) return;
  float off = Distance(Flat(toe->position() + behind), Flat(slab->middle));
  raised = slab->height * glm::smoothstep(slab->radius + kHalfShoe, slab->radius, off);
}

void Footing::Leg::Bend() const {
  Vec3 hip = thigh->position(), knee = calf->position(), ankle = foot->position();
  float lift = kStepHeight * std::sin(glm::radians(180 * stepLeft / kStepTime));
  Vec3 goal = ankle + behind + kAxisUp * (raised + lift);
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
      if (leg.behind == Vec3(0) && !leg.isStepping() && leg.raised == 0) continue;
      for (const Ref<Object>& bone : {leg.thigh, leg.calf, leg.foot}) picture.Keep(*bone);
      leg.Bend();
    }
  }
}
