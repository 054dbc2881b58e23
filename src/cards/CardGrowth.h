#pragma once

#include "cards/PlayerEnums.h"

/// The grades that a card has reached in the ten phases of its training, and the stats that each phase has added.
class CardTraining {
 public:
  struct TrainingData {
    TrainingGrade grade = TrainingGrade::None;
    StatValues addStats{};

    int GetStat(PlayerAddStat stat) const { return AtOrEmpty(addStats, stat); }
    bool operator==(const TrainingData&) const = default;
  };

  /// Does nothing if `phase` isn't one of the ten phases.
  void SetGrade(TrainingPhase phase, TrainingGrade grade, const StatValues& addStats) {
    if (phase > TrainingPhase::None && phase < TrainingPhase::Max) dic[phase] = {grade, addStats};
  }
  void Reset(TrainingPhase phase) { dic.erase(phase); }
  void ResetAll() { dic.clear(); }
  TrainingGrade GetGrade(TrainingPhase phase) const {
    return dic.contains(phase) ? dic.at(phase).grade : TrainingGrade::None;
  }
  int GetStat(TrainingPhase phase, PlayerAddStat stat) const {
    return dic.contains(phase) ? dic.at(phase).GetStat(stat) : 0;
  }

  std::map<TrainingPhase, TrainingData> dic;
};

/// How far a card is on the way to its awakening, in experience. `grade` is that of its potential, which only an
/// awakened card has.
struct CardAwakening {
  bool isAwakening = false;
  int64_t requiredEXP = 0, exp = 0;
  PotentialGrade grade = PotentialGrade::None;

  void Set_Grade(PotentialGrade value) {
    if (isAwakening) grade = value;
  }
};
