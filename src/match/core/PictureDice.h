#pragma once

/// Random numbers for what is only seen, so that scenes of any length leave the numbers that decide the game unchanged.
namespace PictureDice {

/// Called before every pitch, so that the same pictures follow whatever was shown before.
void Seed(unsigned seed);
/// A random index from 0 to `count` - 1.
int Index(int count);
float Between(float low, float high);

}  // namespace PictureDice
