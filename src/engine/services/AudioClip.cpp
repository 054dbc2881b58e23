#include "engine/services/AudioClip.h"

#include <SDL.h>

#include "engine/draw/Missing.h"

namespace {

void Check(bool isGood) {
  if (!isGood) throw GameError(Format("damaged sound: {0}", SDL_GetError()));
}

}  // namespace

Ptr<AudioClip> AudioClip::Decode(const AssetFile& file) {
  SDL_AudioSpec form;
  Uint8* bytes = nullptr;
  Uint32 size = 0;
  Check(SDL_LoadWAV_RW(SDL_RWFromConstMem(file.bytes.data(), Count(file.bytes)), 1, &form, &bytes, &size));
  std::unique_ptr<Uint8, void (*)(Uint8*)> owner(bytes, SDL_FreeWAV);
  if (form.freq < 4000 || form.freq > 192'000)
    throw GameError(Format("damaged sound: {0} samples a second", form.freq));

  auto clip = MakePtr<AudioClip>();
  clip->name = file.path;
  clip->format = form.format;
  clip->channels = form.channels;
  clip->rate = form.freq;
  clip->samples.assign(bytes, bytes + size);
  return clip;
}

float AudioClip::length() const {
  return static_cast<float>(samples.size()) / (SDL_AUDIO_BITSIZE(format) / 8 * channels * rate);
}

void AudioClip::ConvertForMixer() {
  SDL_AudioCVT steps;
  int needed = SDL_BuildAudioCVT(&steps, format, channels, rate, AUDIO_S16SYS, kMixerChannels, kMixerRate);
  Check(needed >= 0);
  if (needed == 0) return;
  std::vector<uint8_t> converted = samples;
  converted.resize(samples.size() * steps.len_mult);
  steps.buf = converted.data();
  steps.len = Count(samples);
  Check(SDL_ConvertAudio(&steps) == 0);
  samples.assign(steps.buf, steps.buf + steps.len_cvt);
  format = AUDIO_S16SYS;
  channels = kMixerChannels;
  rate = kMixerRate;
}

void ReadValue(std::string_view text, Ptr<AudioClip>& value) { value = LoadOrWarn<AudioClip>("sound", text); }
