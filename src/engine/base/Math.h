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

Color Lerp(const Color& from, const Color& to, float t);

// These clamp to the type's range and give 0 for not-a-number.
int TruncToInt(double value);
int64_t TruncToLong(double value);
/// Halves go to the even neighbour.
int RoundToInt(double value);

namespace Random {

void Seed(uint64_t seed);
/// Leaves out `b`; the bounds may come reversed.
int Int(int a, int b);
/// May give either end.
float Float(float a, float b);

}  // namespace Random
