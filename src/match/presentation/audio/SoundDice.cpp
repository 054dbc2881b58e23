#include "match/presentation/audio/SoundDice.h"

#include <random>

namespace SoundDice {
namespace {

std::mt19937& Generator() {
  static std::mt19937 generator(std::random_device{}());
  return generator;
}

}  // namespace

void Seed(unsigned seed) { Generator().seed(seed); }
int Index(int count) { return std::uniform_int_distribution(0, count - 1)(Generator()); }
bool Chance(int percent) { return Index(100) < percent; }

}  // namespace SoundDice
