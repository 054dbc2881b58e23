#pragma once

#include "cards/PlayerEnums.h"

/// The grades that a card's training phases reached and the stats that each added.
class CardTraining {
 public:
  struct TrainingData {
    TrainingGrade grade = TrainingGrade::None;
    StatValues addStats{};

    int GetStat(PlayerAddStat stat) const { return AtOrEmpty(addStats, stat); }
    bool operator==(const TrainingData&) const = default;
  };

  /// Ignores anything but the ten phases.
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

/// Whether a card is awakened, the experience on its way there and its potential grade afterwards.
struct CardAwakening {
  bool isAwakening = false;
  int64_t requiredEXP = 0, exp = 0;
  PotentialGrade grade = PotentialGrade::None;

  void Set_Grade(PotentialGrade value) {
    if (isAwakening) grade = value;
  }
};
