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
  /// For a user-created player: returns a pitch of the kind `type`, such as the slider, with the same values. The pitch
  /// id of a kind depends on the hand with which he throws (`handPitch`).
  PlayerPitchStat ConvertNClone_MyPlayer(int handPitch, int type) const;

  bool operator==(const PlayerPitchStat&) const = default;
};

using PitchSlots = std::array<PlayerPitchStat, kPitchSlotCount>;
