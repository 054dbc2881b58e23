#pragma once

#include "app/frame/Assert.h"

/// Identifies a weekly challenge in the tables: the AI type is in the high half, the opponent's rank in the low one.
struct ChallengeKey {
  /// Simulation challenges have the AI types below this, action challenges those above.
  static constexpr int kActionTypes = 10;

  explicit ChallengeKey(int key) : key(key) {}
  ChallengeKey(int aiType, int rank) : key(aiType << 16 | (rank & 0xFFFF)) {
    if (unsigned(aiType) >= 0xFFFF || unsigned(rank) >= 0xFFFF) LogMistake();
  }

  int first() const { return unsigned(key) >> 16; }
  int second() const { return key & 0xFFFF; }
  bool operator==(const ChallengeKey&) const = default;

  int key;
};
