/*
 * Draws every number from one shared generator, so the same seed followed by the same calls gives
 * the same numbers.
 */
#include "match/core/PictureDice.h"

#include <random>

namespace PictureDice {

static std::mt19937& Generator() {
  static std::mt19937 generator;
  return generator;
}

void Seed(unsigned seed) { Generator().seed(seed); }
// `count` must be at least 1, or the range is invalid.
int Index(int count) { return std::uniform_int_distribution(0, count - 1)(Generator()); }
float Between(float low, float high) { return std::uniform_real_distribution(low, high)(Generator()); }

}  // namespace PictureDice
