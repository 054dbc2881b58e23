#include "engine/base/Math.h"

#include <charconv>
#include <random>

namespace {

template <class I>
I Truncated(double value) {
  using Limits = std::numeric_limits<I>;
  if (std::isnan(value)) return 0;
  if (value >= static_cast<double>(Limits::max())) return Limits::max();
  return value <= static_cast<double>(Limits::min()) ? Limits::min() : static_cast<I>(value);
}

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
  if (digits.size() == 6) bits = bits << 8 | 0xFF;
  return Bytes(bits >> 24, bits >> 16 & 0xFF, bits >> 8 & 0xFF, bits & 0xFF);
}

Color Lerp(const Color& from, const Color& to, float t) {
  t = std::clamp(t, 0.f, 1.f);
  return {std::lerp(from.r, to.r, t), std::lerp(from.g, to.g, t), std::lerp(from.b, to.b, t),
          std::lerp(from.a, to.a, t)};
}

int TruncToInt(double value) { return Truncated<int>(value); }
int64_t TruncToLong(double value) { return Truncated<int64_t>(value); }
int RoundToInt(double value) { return Truncated<int>(std::nearbyint(value)); }

void Random::Seed(uint64_t seed) { Generator().seed(seed); }

int Random::Int(int a, int b) {
  if (a == b) return a;
  auto step = static_cast<int64_t>(Generator()() % std::abs(int64_t{b} - a));
  return static_cast<int>(a < b ? a + step : a - step);
}

float Random::Float(float a, float b) {
  constexpr int kSteps = (1 << 24) - 1;
  return std::lerp(a, b, static_cast<float>(Generator()() & kSteps) / kSteps);
}
