#pragma once

#include <cstdint>
#include <glm/glm.hpp>
#include <glm/gtc/quaternion.hpp>
#include <optional>
#include <string_view>

using Vec2 = glm::vec2;
using Vec3 = glm::vec3;
using Vec4 = glm::vec4;
using Quat = glm::quat;
using Mat4 = glm::mat4;

/// Red, green, blue and alpha, each from 0 to 1.
struct Color {
  float r = 1, g = 1, b = 1, a = 1;

  static constexpr Color Bytes(int r, int g, int b, int a = 255) {
    return {r / 255.f, g / 255.f, b / 255.f, a / 255.f};
  }
  static constexpr Color White() { return {1, 1, 1, 1}; }
  static constexpr Color Black() { return {0, 0, 0, 1}; }
  /// "RRGGBB" or "RRGGBBAA".
  static std::optional<Color> FromHex(std::string_view digits);

  constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
  constexpr Color operator*(const Color& o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
  bool operator==(const Color&) const = default;
};

/// An upright rectangle; y points up.
struct Rect {
  Vec2 min{0}, max{0};

  Vec2 size() const { return max - min; }
  Vec2 center() const { return (min + max) * 0.5f; }
  bool isEmpty() const { return max.x <= min.x || max.y <= min.y; }
  bool Contains(Vec2 p) const { return p.x >= min.x && p.x <= max.x && p.y >= min.y && p.y <= max.y; }
  Rect Intersection(const Rect& o) const { return {glm::max(min, o.min), glm::min(max, o.max)}; }
  Rect Union(const Rect& o) const { return {glm::min(min, o.min), glm::max(max, o.max)}; }
  bool operator==(const Rect&) const = default;
};

/// The axes of the 3D scene; an object faces along its own z.
constexpr Vec3 kAxisRight{1, 0, 0}, kAxisUp{0, 1, 0}, kAxisForward{0, 0, 1};
constexpr Quat kNoRotation{1, 0, 0, 0};

// These treat a `t` below 0 as 0, and one above 1 as 1.
float Clamp01(float value);
float Lerp(float from, float to, float t);
Vec2 Lerp(Vec2 from, Vec2 to, float t);
Vec3 Lerp(Vec3 from, Vec3 to, float t);
Color Lerp(const Color& from, const Color& to, float t);
/// Linear and normalised, the short way round.
Quat Lerp(Quat from, Quat to, float t);
Quat Slerp(Quat from, Quat to, float t);
/// Where `value` lies between the two; 0 when they are equal.
float InverseLerp(float from, float to, float value);

// These never overshoot.
float MoveTowards(float from, float to, float maxStep);
Vec3 MoveTowards(Vec3 from, Vec3 to, float maxStep);
Quat RotateTowards(Quat from, Quat to, float maxDegrees);

float Magnitude(Vec2 v);
float Magnitude(Vec3 v);
float Distance(Vec2 a, Vec2 b);
float Distance(Vec3 a, Vec3 b);
/// Zero for a vector too short to have a direction.
Vec2 Normalized(Vec2 v);
Vec3 Normalized(Vec3 v);
/// The vector with y = 0.
Vec3 Flat(Vec3 v);

// Angles are in degrees.
/// From 0 to 180; 0 when a vector is zero.
float Angle(Vec3 a, Vec3 b);
float Angle(Quat a, Quat b);
/// From -180 to 180; about the y axis it is positive when `to` lies to the right of `from`.
float SignedAngle(Vec3 from, Vec3 to, Vec3 axis = kAxisUp);
/// The short way from one angle to the other, from -180 to 180.
float DeltaAngle(float from, float to);
Quat AngleAxis(float degrees, Vec3 axis);
/// Turns about z, then x, then y.
Quat FromAngles(Vec3 angles);
/// Each from 0 to below 360.
Vec3 ToAngles(Quat rotation);
/// Turns the z axis to `forward`; no rotation for a zero vector.
Quat LookRotation(Vec3 forward, Vec3 up = kAxisUp);

// These clamp to the type's range and give 0 for not-a-number.
int TruncToInt(double value);
int64_t TruncToLong(double value);
/// Halves go to the even neighbour.
int RoundToInt(double value);

namespace Random {

void Seed(uint64_t seed);
/// From `a` up to, but not including, `b`; the bounds may come reversed.
int Int(int a, int b);
/// May give either end of the range.
float Float(float a, float b);

}  // namespace Random
