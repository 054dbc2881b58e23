#pragma once

#include "cards/PlayerEnums.h"

class ClipPlayer;
class Label;
class Picture;
class PlayerBase;
class Sprite;

/// The button of one phase.
class PlayerTrainingPhaseInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// `isPassDownScene`: a phase that could be trained does not call for it.
  void Apply(const PlayerBase& player, TrainingPhase ownPhase, bool isSelected, bool isPassDownScene);
  /// Lasts as long as the flash.
  Routine StartEffect();
  void OffEffect();

  Callback<TrainingPhase> onClickPhase;

 private:
  void SetComplete(TrainingGrade grade);
  void SetStroke(bool isSelected);
  void SetIcon(const PlayerBase& player, TrainingGrade grade, bool isTrainingPossible);
  void OnClickPhase() { onClickPhase(phase); }

  Ref<Sprite> sprite_Complete, sprite_Strok;
  Ref<Picture> texture_Icon;
  Ref<Label> label_Number;
  Ref<ClipPlayer> ani_Effect;
  TrainingPhase phase = TrainingPhase::None;
};
