#pragma once

#include "cards/PlayerEnums.h"

class ClipPlayer;
class Label;
class Picture;
class PlayerBase;
class Sprite;

/// The button for one of the ten phases of a card's training.
class PlayerTrainingPhaseInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// A phase that can be trained blinks, unless the card is the one that gives a trained phase to another
  /// (`isPassDownScene`).
  void Apply(const PlayerBase& player, TrainingPhase ownPhase, bool isSelected, bool isPassDownScene);
  /// Lets the button flash; the routine ends with the flash.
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
