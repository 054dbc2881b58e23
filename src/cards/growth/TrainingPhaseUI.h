#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class Sprite;
class Widget;

/// Shows a mark for each of the ten phases of a card's training. Its colour stands for the phase's grade, and it blinks
/// if the phase can be trained now.
class TrainingPhaseUI : public Component {
 public:
  /// Colours any widget that stands for one phase; it blinks if the phase can be trained.
  static void Paint(Widget& mark, TrainingGrade grade, bool isTrainable);

  void Describe(Fields& f) override;
  void SetPhase(const Ptr<PlayerBase>& player);

 private:
  std::array<Ref<Sprite>, 10> sprite_phase;
};
