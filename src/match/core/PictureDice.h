#pragma once

/// Chance for what is only seen, so that the length of a scene before a pitch costs the game no draws.
namespace PictureDice {

/// Before every pitch: whatever was shown until then, the same pictures follow.
void Seed(unsigned seed);
/// From 0 to `count` - 1.
int Index(int count);
float Between(float low, float high);

}  // namespace PictureDice
