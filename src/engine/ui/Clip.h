#pragma once

#include "engine/services/Resources.h"
#include "engine/ui/Ease.h"

GAME_ENUM(ClipProperty, uint8_t, Alpha, Position, Scale, Angle, Active, Angles, LookAt, FieldOfView, Material)

/// A short animation: key frames for objects, which are found by their names, and the methods to call on the way.
struct Clip {
  static constexpr std::array extensions{".xml"};
  static Ptr<Clip> Decode(const AssetFile& file);

  struct Key {
    float time;
    Vec4 value;
  };
  struct Track {
    Vec4 ValueAt(float time) const;

    ClipProperty property;
    /// The name of the object that changes; empty for the `ClipPlayer`'s own object.
    std::string target;
    Ease ease;
    /// In the order of time; never empty.
    std::vector<Key> keys;
    /// For a `Material` track: the property, and the material's slot, which counts from the end when below 0.
    std::string materialProperty;
    int slot = 0;
  };
  struct Cue {
    float time;
    std::string method;
  };

  std::vector<Track> tracks;
  /// In the order of time. A method to call at the end of the clip comes last.
  std::vector<Cue> cues;
  float length = 0;
  bool loop = false;
};
