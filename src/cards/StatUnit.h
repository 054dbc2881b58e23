#pragma once

#include "cards/PlayerPitchStat.h"

struct PlayerData;

/// A card's stats are the sum of layers, one for each source, such as enchant or training. This is one layer, with
/// fourteen stats. The four pitching stats have a value for each pitch slot.
class StatUnit {
 public:
  using PitchIDs = std::array<int, kPitchSlotCount>;

  StatUnit() = default;
  /// A copy has the values, but not `onRefresh`.
  StatUnit(const StatUnit& other) : stats(other.stats), pitchStats(other.pitchStats) {}
  StatUnit& operator=(const StatUnit& other);

  /// Makes a layer that takes over only the ids of the pitches; all its stats are 0.
  static StatUnit Build(const PlayerData& playerData);
  static StatUnit Build(const PitchIDs& pitchIDs);

  static bool IsPitchingStat(PlayerAddStat type) {
    return type >= PlayerAddStat::P_Control && type <= PlayerAddStat::P_Power;
  }

  /// For a pitching stat, the average over the slots that hold a pitch; -1 for an unknown stat.
  int Get(PlayerAddStat type) const;
  int Get(PitchType pitchType, PlayerAddStat type) const;
  /// The average of the slot's four values; -1 if there is no such slot.
  int Get(PitchType pitchType) const;
  /// The sum of the seven stats of a pitcher, or of a batter.
  int Get(bool isPitcher) const;
  int GetPitchStat(PlayerAddStat type) const;
  /// Whether the slot holds a pitch.
  bool GetPitch(PitchType pitchType) const;
  bool IsExistBuffStat() const;
  bool IsExistDebuffStat() const;

  // If no slot is given, these change a pitching stat in all eight slots.
  void Set(PlayerAddStat type, int value);
  void Set(PitchType pitchType, PlayerAddStat type, int value);
  void Set(int value);
  void Add(PlayerAddStat type, int value);
  void Add(PitchType pitchType, PlayerAddStat type, int value);
  void Add(int value);
  void Minus(PlayerAddStat type, int value) { Add(type, -value); }
  void Minus(PitchType pitchType, PlayerAddStat type, int value) { Add(pitchType, type, -value); }
  /// Adds stats that are in the order of `PlayerStatBatter`, `PlayerStatPitcher` and `PlayerStatPitcherPitch`. The
  /// pitch values are added slot by slot, whatever pitch a slot holds.
  void Add(const std::array<int, 7>& batter, const std::array<int, 3>& pitcher, const PitchSlots& pitches);
  /// Clears the values, but keeps the pitch ids.
  void Reset();
  /// Despite its name, copies *from* `statUnit`.
  void CopyTo(const StatUnit& statUnit) { *this = statUnit; }
  void PitchStatsSet(int index, const PlayerPitchStat& pitchStat);
  /// To be called after writing `stats` or `pitchStats` directly.
  void OnRefresh() const;

  StatValues stats{};
  PitchSlots pitchStats{};
  std::function<void()> onRefresh;
};
