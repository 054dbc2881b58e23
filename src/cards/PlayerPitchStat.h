#pragma once

#include "cards/PlayerEnums.h"

/// One pitch slot: which pitch it holds and its four values.
struct PlayerPitchStat {
  int pitchID = 0;
  /// In the order of `PlayerStatPitcherPitch`.
  std::array<int, 4> pitchStat{};

  int control() const { return pitchStat[0]; }
  int move() const { return pitchStat[1]; }
  int power() const { return pitchStat[2]; }
  int speed() const { return pitchStat[3]; }

  bool isValid() const { return pitchID > 0; }
  int Sum() const { return isValid() ? control() + move() + power() + speed() : 0; }
  /// A sum below 1 is not divided.
  int Average() const { return Sum() < 1 ? Sum() : Sum() / 4; }
  void Reset() { pitchStat = {}; }
  /// Returns a copy with the same values, for a user-created player. `type` is a kind of pitch, such as the slider;
  /// which pitch that is depends on the player's hand and delivery (`handPitch`).
  PlayerPitchStat ConvertNClone_MyPlayer(int handPitch, int type) const;

  bool operator==(const PlayerPitchStat&) const = default;
};

using PitchSlots = std::array<PlayerPitchStat, kPitchSlotCount>;
