#pragma once

#include "cards/PlayerEnums.h"

class Label;
class PlayerBase;
class PlayerTrainingPhaseInfoUI;
class TrainingGradeInfo;

/// A card's ten phases as buttons, and what the grades of the selected one give.
class PlayerTrainingPhaseUI : public Component {
 public:
  /// `Source` gives a phase away, and `Receiver` gets it.
  NESTED_ENUM(Mode, int, Training, Source, Receiver)

  /// In layouts: `mode`.
  void Describe(Fields& f) override;
  void Apply(const PlayerBase& player, TrainingPhase selectedPhase);
  /// Lets that phase's button flash, and lasts as long.
  Routine StartEffet(TrainingPhase phase);
  void OffEffect();

  Callback<TrainingPhase> onClickPhase;

 private:
  void SetGradeInfo(const PlayerBase& player, TrainingPhase phase);

  Mode mode = Mode::Training;
  Ref<Label> label_Title, label_PhaseEnchantInfo;
  /// From the lowest grade up.
  std::array<Ref<TrainingGradeInfo>, 4> gradeInfo;
  /// In their place, for a trained phase whose gains chance has decided.
  Ref<TrainingGradeInfo> phase9;
  std::array<Ref<PlayerTrainingPhaseInfoUI>, 10> phaseInfo;
};
