#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/PopupUI.h"

class EventPriceUI;
class PlayerBase;
class RepeatOptionsUI;

/// A card's potential has a grade, which the user can have drawn anew. Lets them choose at which grade, and after how
/// many tries, this ends; shows what all tries would cost.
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
