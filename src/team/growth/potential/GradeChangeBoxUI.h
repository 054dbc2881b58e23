#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/PopupUI.h"

class EventPriceUI;
class PlayerBase;
class RepeatOptionsUI;

/// Takes the goal and the number of tries of a repeated change of the grade, and shows what all of them would cost.
class GradeChangeBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  /// Opens the box for that card.
  void Apply(const PlayerBase& player);

  Callback<PotentialGrade, int> onClick;

 private:
  void SetCost();
  void OnOk() override;

  Ref<RepeatOptionsUI> lstGrade, lstCount;
  Ref<EventPriceUI> price;
};
