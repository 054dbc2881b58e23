#pragma once

#include "cards/PlayerEnums.h"

class Label;
class PlayerBase;
class PlayerTrainingPhaseInfoUI;
class TrainingGradeInfo;

/// The ten phases of a card's training as buttons, and what each grade gives in the selected one.
class PlayerTrainingPhaseUI : public Component {
 public:
  /// `Source` is the card that gives a phase away, `Receiver` the one that gets it.
  NESTED_ENUM(Mode, int, Training, Source, Receiver)

  /// Layouts set `mode`.
  void Describe(Fields& f) override;
  void Apply(const PlayerBase& player, TrainingPhase selectedPhase);
  /// Lets that phase's button flash; the routine ends with the flash.
  Routine StartEffet(TrainingPhase phase);
  void OffEffect();

  Callback<TrainingPhase> onClickPhase;

 private:
  void SetGradeInfo(const PlayerBase& player, TrainingPhase phase);

  Mode mode = Mode::Training;
  Ref<Label> label_Title, label_PhaseEnchantInfo;
  /// What each grade gives, from the lowest up.
  std::array<Ref<TrainingGradeInfo>, 4> gradeInfo;
  /// Shown in place of `gradeInfo` once phase 9 or 10 is trained, because their gains are random.
  Ref<TrainingGradeInfo> phase9;
  std::array<Ref<PlayerTrainingPhaseInfoUI>, 10> phaseInfo;
};
