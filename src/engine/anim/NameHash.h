#pragma once

/// A number for a parameter's name or the dotted path of a state or group; the same in every run.
constexpr int NameHash(std::string_view name) {
  uint32_t hash = 2166136261u;
  for (char letter : name) hash = (hash ^ static_cast<uint8_t>(letter)) * 16777619u;
  return static_cast<int>(hash);
}
