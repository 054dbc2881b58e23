#include "engine/anim/Gaits.h"

namespace {

// A gait is a looping motion for one way of moving, such as a walk. A figure that stands changes to a gait in
// `kSetOffTime` seconds, and any other change takes `kBlendTime`. If a figure set off more slowly, its feet would be
// dragged along side by side.
constexpr float kBlendTime = 0.15f, kSetOffTime = 0.06f;
// A figure sets off at this part of a stride, where one foot is planted under the body and the other passes it.
constexpr float kPushOff = 0.2f;
// In metres a second: a slower figure stands.
constexpr float kSlowestWalk = 0.4f;
// How slowly and how fast a gait may be played, as multiples of its own speed. Beyond that it looks wrong, even though
// the feet would still grip.
constexpr float kSlowestPace = 0.5f, kFastestPace = 1.5f;
// In degrees: a gait that leads this far off the wanted direction fits as badly as one that is 2.7 times too fast or
// too slow.
constexpr float kBadHeading = 45;
// How much better another gait must fit to be taken, so that two never alternate.
constexpr float kLoyalty = 0.2f;

}  // namespace

Gaits::Gaits(std::span<const Gait> gaits) : gaits_(gaits), weights_(gaits.size()) {
  if (!weights_.empty()) weights_.front() = 1;
}

int Gaits::Choose(Vec3 velocity) const {
  float speed = Magnitude(velocity);
  if (speed < kSlowestWalk) return 0;
  float heading = glm::degrees(std::atan2(velocity.x, velocity.z));
  std::pair best(std::numeric_limits<float>::max(), 0);
  for (int i = 1; i < Count(gaits_); ++i) {
    const Gait& gait = gaits_[i];
    float misfit = std::abs(DeltaAngle(heading, gait.heading)) / kBadHeading +
                   std::abs(std::log(speed / gait.motion->groundSpeed)) - (i == chosen_ ? kLoyalty : 0);
    if (misfit < best.first) best = {misfit, i};
  }
  return best.second;
}

void Gaits::Advance(float seconds, Vec3 velocity) {
  if (gaits_.empty()) return;
  chosen_ = Choose(velocity);
  if (weights_.front() == 1) stride_ = kPushOff;
  if (weights_[chosen_] < 1) {
    float blendTime = chosen_ != 0 && weights_.front() > 0 ? kSetOffTime : kBlendTime;
    for (int i = 0; i < Count(weights_); ++i) weights_[i] = MoveTowards(weights_[i], i == chosen_, seconds / blendTime);
  }
  breath_ = std::fmod(breath_ + seconds / gaits_.front().motion->length, 1.f);
  if (chosen_ == 0) return;
  const Motion& motion = *gaits_[chosen_].motion;
  float pace = std::clamp(Magnitude(velocity) / motion.groundSpeed, kSlowestPace, kFastestPace);
  stride_ = std::fmod(stride_ + seconds * pace / motion.length, 1.f);
}

template <class Value, class Sample>
Value Gaits::Blend(Sample sample) const {
  Value sum{};
  float total = 0;
  for (size_t i = 0; i < gaits_.size(); ++i) {
    if (weights_[i] == 0) continue;
    Value value = sample(gaits_[i], i == 0 ? breath_ : stride_);
    sum = total == 0 ? value : Lerp(sum, value, weights_[i] / (total + weights_[i]));
    total += weights_[i];
  }
  return sum;
}

Vec3 Gaits::Pelvis() const {
  return Blend<Vec3>([](const Gait& gait, float moment) { return gait.motion->PelvisAt(moment, gait.mirrored); });
}

Quat Gaits::Rotation(int bone) const {
  return Blend<Quat>(
      [&](const Gait& gait, float moment) { return gait.motion->RotationAt(moment, bone, gait.mirrored); });
}
