#pragma once

#include "engine/services/Resources.h"

/// The samples of one sound.
struct AudioClip {
  /// The mixer's format. Our sound files have it, too, so that playing them takes no more memory than the files.
  static constexpr int kMixerRate = 22050, kMixerChannels = 1;
  static constexpr std::array extensions{".wav"};
  static Ptr<AudioClip> Decode(const AssetFile& file);

  /// In seconds.
  float length() const;
  /// Called at the first playing, not at loading, so that loading all sounds at start-up stays quick.
  void ConvertForMixer();

  std::string name;
  /// One of SDL's sample formats.
  uint16_t format = 0;
  int channels = 0, rate = 0;
  std::vector<uint8_t> samples;
};

/// A layout names a clip by its resource path.
void ReadValue(std::string_view text, Ptr<AudioClip>& value);
