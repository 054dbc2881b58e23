#pragma once

#include "cards/PlayerPitchStat.h"

struct PlayerData;

/// One stat layer: fourteen stats, of which the four pitching stats are held per pitch slot.
class StatUnit {
 public:
  using PitchIDs = std::array<int, kPitchSlotCount>;

  StatUnit() = default;
  /// A copy has the values, not the listener.
  StatUnit(const StatUnit& other) : stats(other.stats), pitchStats(other.pitchStats) {}
  StatUnit& operator=(const StatUnit& other);

  /// An empty layer with the given pitches.
  static StatUnit Build(const PlayerData& playerData);
  static StatUnit Build(const PitchIDs& pitchIDs);

  static bool IsPitchingStat(PlayerAddStat type) {
    return type >= PlayerAddStat::P_Control && type <= PlayerAddStat::P_Power;
  }

  /// A pitching stat reads as its average over the valid slots; an unknown stat as -1.
  int Get(PlayerAddStat type) const;
  int Get(PitchType pitchType, PlayerAddStat type) const;
  /// The slot's average; -1 for no slot.
  int Get(PitchType pitchType) const;
  /// The total of a role's seven stats.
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
  /// Adds stats that stand in the order of the tables; pitch values go by slot, not by pitch id.
  void Add(const std::array<int, 7>& batter, const std::array<int, 3>& pitcher, const PitchSlots& pitches);
  /// Clears the values, but keeps the pitch ids.
  void Reset();
  /// Copies *from* `statUnit`.
  void CopyTo(const StatUnit& statUnit) { *this = statUnit; }
  void PitchStatsSet(int index, const PlayerPitchStat& pitchStat);
  /// To be called after writing `stats` or `pitchStats` directly.
  void OnRefresh() const;

  StatValues stats{};
  PitchSlots pitchStats{};
  std::function<void()> onRefresh;
};
