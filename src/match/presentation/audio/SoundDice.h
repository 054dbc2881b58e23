#pragma once

/// Random numbers for sounds only. The match draws its own, so that a seeded game runs the same with and without sound.
namespace SoundDice {

void Seed(unsigned seed);
/// From 0 to `count` - 1.
int Index(int count);
bool Chance(int percent);

}  // namespace SoundDice
