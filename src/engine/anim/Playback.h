#pragma once

#include "engine/anim/Motion.h"

/// A clip as it is playing. Several lie on top of each other while the last ones blend in. Normalized times count in
/// lengths of the clip: 0.5 is half way through.
struct Playback {
  /// The place in the motion at a normalized time.
  float MomentAt(float normalized) const {
    return clip.from + (clip.to - clip.from) * (loop ? normalized - std::floor(normalized) : std::min(normalized, 1.f));
  }
  /// The place in the motion that is shown.
  float moment() const { return MomentAt(time - ahead); }
  /// How much it hides the clips below.
  float weight() const { return age < blend ? glm::smoothstep(0.f, blend, age) : 1; }

  MotionClip clip;
  bool loop = false;
  /// Normalized.
  float time = 0;
  /// How far `time` has run past a moment that must be seen, such as the bat meeting the ball. In this frame the figure
  /// is drawn as it was at that moment.
  float ahead = 0;
  /// In seconds.
  float age = 0, blend = 0;
  /// Where the clip plays, as seen from the model; the facing is in degrees to the right.
  Vec3 place{0};
  float facing = 0;

  int state = 0;
  /// True from when the state's behaviours are told that it was entered until they are told that it was left.
  bool isEntered = false;
};
