#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/PopupUI.h"

class EventPriceUI;
class PlayerBase;
class RepeatOptionsUI;

/// Sells new tries for the grade of a card's potential, which is random. The user chooses at which grade to stop and
/// how often to try at most, and sees what all tries would cost.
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
