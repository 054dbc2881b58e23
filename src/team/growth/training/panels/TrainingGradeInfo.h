#pragma once

#include "cards/PlayerEnums.h"

class Label;
class Picture;
class PlayerBase;

/// A grade that a phase of training can reach: its icon and name in its colour, and its gains, as many as the layout
/// has lines for.
class TrainingGradeInfo : public Component {
 public:
  /// From this phase on, chance decides which stats rise. So the gains come from the card, not from the table.
  static constexpr auto kFirstRandomPhase = TrainingPhase::Phase_9;

  void Describe(Fields& f) override;
  /// Shows what the table gives for the grade; hidden if it has no such row.
  void Apply(bool isPitcher, TrainingPhase phase, TrainingGrade grade);
  /// Shows what the card has gained from a phase that it has trained.
  void Apply(const PlayerBase& player, TrainingPhase phase);
  void SetActive(bool value) { object().SetActive(value); }

 private:
  /// `gains` are in the order of `TrainingStat`.
  void Show(bool isPitcher, TrainingPhase phase, TrainingGrade grade, std::span<const int> gains);

  Ref<Picture> texture_Icon;
  Ref<Label> label_Grade;
  std::vector<Ref<Label>> label_Stats;
};
