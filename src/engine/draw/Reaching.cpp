#include "engine/draw/Reaching.h"

COMPONENT(Reaching)

namespace {

/// A figure is drawn reaching for a thing that flies towards it, such as the ball. It begins to reach this many seconds
/// before the thing arrives.
constexpr float kForesight = 0.3f;
// Distances in metres between the thing and the palm, as the clip has it. Up to kReach, the hand goes all the way to
// the thing. Beyond that it goes less and less of the way, and from kOutOfReach on it stays where the clip has it.
constexpr float kReach = 0.9f, kOutOfReach = 1.5f;
// In metres a second: how fast the hand reaches out, and how fast it goes back.
constexpr float kOut = 8, kBack = 2.5f;
/// In metres per second squared.
constexpr float kGravity = 9.81f;
// In metres. A thing that passes within kInHand of the palm is drawn in the hand before the game says that it is
// caught. If it flies on, it is drawn there until its true place is kFlownPast beyond the palm.
constexpr float kInHand = 0.25f, kFlownPast = 1.2f;
/// A figure never stretches its arm to more than this part of the arm's full length.
constexpr float kStraightest = 0.985f;

/// The bones that carry a palm.
struct Arm {
  explicit Arm(Object& palm) : hand(*palm.parent()), forearm(*hand.parent()), upper(*forearm.parent()) {}

  Object &hand, &forearm, &upper;
};

void TurnTowards(Object& bone, Vec3 from, Vec3 to) {
  bone.SetRotation(AngleAxis(Angle(from, to), glm::cross(from, to)) * bone.rotation());
}

}  // namespace

void Reaching::OnEnable() {
  pull_ = Vec3(0);
  Listed::OnEnable();
}

void Reaching::SetPalm(const Ref<Object>& palm) {
  if (std::exchange(palm_, palm) != palm) pull_ = Vec3(0);
}

Vec3 Reaching::WantedPull() {
  holds_ = false;
  if (touched) {
    Vec3 way = touched->position() - palm_->position();
    return way * InverseLerp(kOutOfReach, kReach, Magnitude(way));
  }
  bool isFlying = wanted && wanted->activeInHierarchy() && !wanted->parent();
  std::optional<Vec3> before = std::exchange(flownFrom_, isFlying ? std::optional(wanted->position()) : std::nullopt);
  if (!isFlying || !before) return Vec3(0);

  Vec3 place = *flownFrom_, velocity = (place - *before) / Time::delta, palm = palm_->position();
  float arrival = glm::dot(palm - place, velocity) / std::max(glm::dot(velocity, velocity), 1.f);
  if (arrival < 0) {
    Vec3 nearest = place + velocity * arrival;
    holds_ = Distance(nearest, palm + pull_) < kInHand && Distance(nearest, place) < kFlownPast;
    return holds_ ? pull_ : Vec3(0);
  }
  Vec3 way = place + velocity * arrival - kAxisUp * kGravity / 2.f * arrival * arrival - palm;
  return way * glm::smoothstep(kForesight, 0.f, arrival) * InverseLerp(kOutOfReach, kReach, Magnitude(way));
}

void Reaching::Bend() const {
  Arm arm(*palm_);
  Vec3 shoulder = arm.upper.position(), elbow = arm.forearm.position(), palm = palm_->position();
  float upper = Distance(shoulder, elbow), lower = Distance(elbow, palm);
  Vec3 goal = shoulder + MoveTowards(Vec3(0), palm + pull_ - shoulder, (upper + lower) * kStraightest);
  // The elbow opens or closes until the palm is as far from the shoulder as the goal is. Then the whole arm turns
  // towards the goal.
  auto bendFor = [&](float reach) {
    return glm::degrees(
        std::acos(std::clamp((upper * upper + lower * lower - reach * reach) / (2 * upper * lower), -1.f, 1.f)));
  };
  Vec3 hinge = Normalized(glm::cross(shoulder - elbow, palm - elbow));
  float opening = bendFor(Distance(shoulder, goal)) - bendFor(Distance(shoulder, palm));
  arm.forearm.SetRotation(AngleAxis(opening, hinge) * arm.forearm.rotation());
  TurnTowards(arm.upper, palm_->position() - shoulder, goal - shoulder);
}

void Reaching::BendArms(OnePicture& picture) {
  for (Reaching* one : Running()) {
    if (!one->palm_) continue;
    if (Time::delta > 0) {
      Vec3 wanted = one->WantedPull();
      float speed = Magnitude(wanted) > Magnitude(one->pull_) ? kOut : kBack;
      one->pull_ = MoveTowards(one->pull_, wanted, speed * Time::delta);
    }
    if (one->pull_ != Vec3(0)) {
      Arm arm(*one->palm_);
      picture.Keep(arm.forearm);
      picture.Keep(arm.upper);
      one->Bend();
    }
    if (one->holds_ && one->wanted) picture.Move(*one->wanted, one->palm_->position() - one->wanted->position());
  }
}
