#pragma once

/// Builds a sound file with one channel and one steady level.
inline std::string SteadyWav(float seconds, int level = 8000, int rate = 8000) {
  auto number = [](int value, int size) {
    std::string bytes;
    for (int i = 0; i < size; ++i) bytes += static_cast<char>(value >> 8 * i);
    return bytes;
  };
  std::string samples;
  for (int i = RoundToInt(seconds * rate); i > 0; --i) samples += number(level, 2);
  return "RIFF" + number(36 + Count(samples), 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(1, 2) +
         number(rate, 4) + number(rate * 2, 4) + number(2, 2) + number(16, 2) + "data" + number(Count(samples), 4) +
         samples;
}
