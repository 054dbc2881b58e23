#pragma once

/// A number that stands for the name of a parameter, or for the dotted path of a state or group, in an
/// `AnimatorController`. It is the same in every run.
constexpr int NameHash(std::string_view name) {
  uint32_t hash = 2166136261u;
  for (char letter : name) hash = (hash ^ static_cast<uint8_t>(letter)) * 16777619u;
  return static_cast<int>(hash);
}
