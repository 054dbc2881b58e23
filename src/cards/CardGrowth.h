#pragma once

#include "cards/PlayerEnums.h"

/// A card can be trained in ten phases. These are the grades that it has reached in them, and the stats that each has
/// added.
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

/// A card of the highest rank can be awakened, which takes experience: how much it takes, and how much the card has
/// gained. Once the card is awakened, it also has a potential grade.
struct CardAwakening {
  bool isAwakening = false;
  int64_t requiredEXP = 0, exp = 0;
  PotentialGrade grade = PotentialGrade::None;

  void Set_Grade(PotentialGrade value) {
    if (isAwakening) grade = value;
  }
};
