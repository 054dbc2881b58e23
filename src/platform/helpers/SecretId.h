#pragma once

#include <random>

/// Hexadecimal digits that nobody can guess: they do not follow from the game's seed.
inline std::string SecretId(size_t length) {
  std::random_device source;
  std::string id;
  while (id.size() < length) id += "0123456789ABCDEF"[source() % 16];
  return id;
}
