#pragma once

#include "engine/services/Resources.h"

/// A sound, decoded into the form that the mixer plays.
struct AudioClip {
  static constexpr int kRate = 44100, kChannels = 2;
  static constexpr std::array extensions{".wav"};
  static Ptr<AudioClip> Decode(const AssetFile& file);

  /// In seconds.
  float length() const { return static_cast<float>(samples.size() / kChannels) / kRate; }

  std::string name;
  /// Left and right in turn.
  std::vector<int16_t> samples;
};
