#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class Sprite;

/// Ten marks in the colours of a card's training grades; those that can be trained now blink.
class TrainingPhaseUI : public Component {
 public:
  void Describe(Fields& f) override;
  void SetPhase(const Ptr<PlayerBase>& player);
  void SetGrade(TrainingPhase phase, TrainingGrade grade);

 private:
  std::array<Ref<Sprite>, 10> sprite_phase;
};
