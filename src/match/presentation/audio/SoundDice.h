#pragma once

/// Random numbers for sounds. They are apart from the match's own, so that a seeded game runs the same with and without
/// sound.
namespace SoundDice {

void Seed(unsigned seed);
/// From 0 to `count` - 1.
int Index(int count);
bool Chance(int percent);

}  // namespace SoundDice
