#pragma once

#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class EventPriceUI;
class PlayerBase;
class RepeatOptionsUI;

/// Takes the goal and the number of tries of a repeated change of the grade, and shows what all of them would cost.
class GradeChangeBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Opens it.
  void Apply(const PlayerBase& player);
  bool Shuts() override;

  Callback<PotentialGrade, int> onClick;

 private:
  void SetCost();
  void OnOk();
  void OnCancel();

  Ref<RepeatOptionsUI> lstGrade, lstCount;
  Ref<EventPriceUI> price;
};
