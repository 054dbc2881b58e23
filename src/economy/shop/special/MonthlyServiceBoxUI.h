#pragma once

#include "ui/screens/UIBase.h"

class Grid;
class WithdrawalButton;

/// The premium services, in their tab of the special items' box.
class MonthlyServiceBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Whether any are on sale.
  void Apply(bool bEnable);

 private:
  void OnClickBuy(int uid);

  Ref<Grid> uiGrid;
  Ref<Object> item;
  Ref<WithdrawalButton> withdrawalGroup;
  bool bEnablePurchase = false;
};
