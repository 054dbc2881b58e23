/*
 * Blends, measures and turns colours, vectors and rotations, clamps numbers into integer types and
 * draws random ones. Several functions build on Normalized, which gives a zero vector where no
 * direction exists; AngleAxis and LookRotation test for that zero. The random functions share one
 * generator, so a draw by one moves the sequence on for the other.
 */
#include "engine/base/Math.h"

#include <charconv>
#include <random>

namespace {

template <class I>
I Truncated(double value) {
  using Limits = std::numeric_limits<I>;
  if (std::isnan(value)) return 0;
  // A cast that is out of range is undefined, so the limits are tested first. The int64_t maximum
  // rounds up to 2^63 as a double, which is why `>=` is needed.
  if (value >= static_cast<double>(Limits::max())) return Limits::max();
  return value <= static_cast<double>(Limits::min()) ? Limits::min() : static_cast<I>(value);
}

constexpr float kShortest = 1e-5f;

std::mt19937_64& Generator() {
  static std::mt19937_64 generator(std::random_device{}());
  return generator;
}

}  // namespace

std::optional<Color> Color::FromHex(std::string_view digits) {
  if (digits.size() != 6 && digits.size() != 8) return {};
  uint32_t bits = 0;
  const char* end = digits.data() + digits.size();
  if (std::from_chars(digits.data(), end, bits, 16).ptr != end) return {};
  // Six digits get full alpha: FF8000 becomes FF8000FF.
  if (digits.size() == 6) bits = bits << 8 | 0xFF;
  return Bytes(bits >> 24, bits >> 16 & 0xFF, bits >> 8 & 0xFF, bits & 0xFF);
}

float Clamp01(float value) { return std::clamp(value, 0.f, 1.f); }
float Lerp(float from, float to, float t) { return std::lerp(from, to, Clamp01(t)); }
Vec2 Lerp(Vec2 from, Vec2 to, float t) { return glm::mix(from, to, Clamp01(t)); }
Vec3 Lerp(Vec3 from, Vec3 to, float t) { return glm::mix(from, to, Clamp01(t)); }

Color Lerp(const Color& from, const Color& to, float t) {
  t = Clamp01(t);
  return {std::lerp(from.r, to.r, t), std::lerp(from.g, to.g, t), std::lerp(from.b, to.b, t),
          std::lerp(from.a, to.a, t)};
}

Quat Lerp(Quat from, Quat to, float t) {
  t = Clamp01(t);
  // A quaternion and its negative are the same rotation; a negative dot product means the other
  // sign is nearer, so `to` is flipped.
  return glm::normalize(from * (1 - t) + to * (glm::dot(from, to) < 0 ? -t : t));
}

Quat Slerp(Quat from, Quat to, float t) { return glm::normalize(glm::slerp(from, to, Clamp01(t))); }

float InverseLerp(float from, float to, float value) { return from == to ? 0 : Clamp01((value - from) / (to - from)); }

float MoveTowards(float from, float to, float maxStep) {
  return std::abs(to - from) <= maxStep ? to : from + (to < from ? -maxStep : maxStep);
}

Vec3 MoveTowards(Vec3 from, Vec3 to, float maxStep) {
  return Distance(from, to) <= maxStep ? to : from + Normalized(to - from) * maxStep;
}

Quat RotateTowards(Quat from, Quat to, float maxDegrees) {
  float angle = Angle(from, to);
  // At 90 degrees apart, a step of 30 gives t = 1/3. An angle of 0 returns `to` and so never
  // divides; a negative step clamps to t = 0 and stays at `from`.
  return angle <= std::max(maxDegrees, 0.f) ? to : Slerp(from, to, maxDegrees / angle);
}

float Magnitude(Vec2 v) { return std::sqrt(v.x * v.x + v.y * v.y); }
float Magnitude(Vec3 v) { return std::sqrt(v.x * v.x + v.y * v.y + v.z * v.z); }
float Distance(Vec2 a, Vec2 b) { return Magnitude(a - b); }
float Distance(Vec3 a, Vec3 b) { return Magnitude(a - b); }
Vec2 Normalized(Vec2 v) { return Normalized(Vec3(v, 0)); }

Vec3 Normalized(Vec3 v) {
  float length = Magnitude(v);
  return length > kShortest ? v / length : Vec3(0);
}

Vec3 Flat(Vec3 v) { return {v.x, 0, v.z}; }

float Angle(Vec3 a, Vec3 b) {
  if (a == Vec3(0) || b == Vec3(0)) return 0;
  // This needs no unit vectors, and unlike an arc cosine it stays accurate for tiny angles.
  return glm::degrees(std::atan2(Magnitude(glm::cross(a, b)), glm::dot(a, b)));
}

float Angle(Quat a, Quat b) {
  Quat turn = glm::conjugate(a) * b;
  // The absolute value makes a quaternion and its negative give one angle, at most 180.
  return glm::degrees(2 * std::atan2(Magnitude(Vec3(turn.x, turn.y, turn.z)), std::abs(turn.w)));
}

float SignedAngle(Vec3 from, Vec3 to, Vec3 axis) {
  return glm::dot(glm::cross(from, to), axis) < 0 ? -Angle(from, to) : Angle(from, to);
}

float DeltaAngle(float from, float to) { return std::remainder(to - from, 360.f); }

Quat AngleAxis(float degrees, Vec3 axis) {
  axis = Normalized(axis);
  return axis == Vec3(0) ? kNoRotation : glm::angleAxis(glm::radians(degrees), axis);
}

Quat FromAngles(Vec3 angles) {
  return AngleAxis(angles.y, kAxisUp) * AngleAxis(angles.x, kAxisRight) * AngleAxis(angles.z, kAxisForward);
}

Vec3 ToAngles(Quat rotation) {
  glm::mat3 axes = glm::mat3_cast(glm::normalize(rotation));
  Vec3 right = axes[0], up = axes[1], forward = axes[2];
  float level = Magnitude(Flat(forward));
  Vec3 angles(std::atan2(-forward.y, level), std::atan2(forward.x, forward.z), std::atan2(right.y, up.y));
  // If `forward` points straight up or down, turns about y and about z do the same, so one of them stands for both.
  if (level < 1e-3f) angles = {angles.x, std::atan2(-right.z, right.x), 0};
  // atan2 gives -180 to 180; adding 360 and taking the rest turns -90 into 270.
  return glm::mod(glm::degrees(angles) + 360.f, 360.f);
}

Quat LookRotation(Vec3 forward, Vec3 up) {
  forward = Normalized(forward);
  if (forward == Vec3(0)) return kNoRotation;
  Vec3 right = Normalized(glm::cross(up, forward));
  // `up` along `forward` leaves no right-hand axis, so another axis that is not parallel to
  // `forward` stands in for `up`.
  if (right == Vec3(0)) right = Normalized(glm::cross(std::abs(forward.z) < 0.5f ? kAxisForward : kAxisUp, forward));
  return glm::quat_cast(glm::mat3(right, glm::cross(forward, right), forward));
}

int TruncToInt(double value) { return Truncated<int>(value); }
int64_t TruncToLong(double value) { return Truncated<int64_t>(value); }
int RoundToInt(double value) { return Truncated<int>(std::nearbyint(value)); }

void Random::Seed(uint64_t seed) { Generator().seed(seed); }

int Random::Int(int a, int b) {
  if (a == b) return a;
  // The span of two ints may not fit an int, hence 64 bits. Int(5, 2) draws a step of 0 to 2 and
  // gives 5, 4 or 3.
  auto step = static_cast<int64_t>(Generator()() % std::abs(int64_t{b} - a));
  return static_cast<int>(a < b ? a + step : a - step);
}

float Random::Float(float a, float b) {
  // Serves as the mask for 24 random bits and as the divisor; a float holds each of these whole
  // numbers exactly, so t can reach 1.
  constexpr int kSteps = (1 << 24) - 1;
  return std::lerp(a, b, static_cast<float>(Generator()() & kSteps) / kSteps);
}
