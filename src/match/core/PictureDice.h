#pragma once

/// Random numbers for what is only seen. The rules of the game draw theirs elsewhere, so the length of a scene does not
/// change how a match goes on.
namespace PictureDice {

/// Called before every pitch, so that the pictures after it do not depend on what was shown before it.
void Seed(unsigned seed);
/// A random index from 0 to `count` - 1.
int Index(int count);
float Between(float low, float high);

}  // namespace PictureDice
