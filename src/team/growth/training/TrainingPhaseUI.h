#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class Sprite;
class Widget;

/// A mark for each of the ten phases of a card's training, in the colour of the grade that it has reached; those that
/// can be trained now blink.
class TrainingPhaseUI : public Component {
 public:
  /// Colours any widget that stands for one phase; it blinks if the phase can be trained.
  static void Paint(Widget& mark, TrainingGrade grade, bool isTrainable);

  void Describe(Fields& f) override;
  void SetPhase(const Ptr<PlayerBase>& player);

 private:
  std::array<Ref<Sprite>, 10> sprite_phase;
};
