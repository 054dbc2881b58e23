#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/PopupUI.h"

class EventPriceUI;
class PlayerBase;
class RepeatOptionsUI;

/// The grade of a card's potential is random, and the user can pay for another try. Lets them choose the grade at which
/// to stop, and how often to try at most; shows what all tries would cost.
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
