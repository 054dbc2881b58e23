#pragma once

/// Random numbers for what is only seen. The game itself has others, so it goes on the same however long a scene lasts.
namespace PictureDice {

/// Called before every pitch, so that the pictures after it do not depend on what was shown before it.
void Seed(unsigned seed);
/// A random index from 0 to `count` - 1.
int Index(int count);
float Between(float low, float high);

}  // namespace PictureDice
