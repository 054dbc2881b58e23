#pragma once

#include "ui/screens/UIBase.h"

class Grid;
class WithdrawalButton;

/// The tab with the premium services in `SpecialItemBoxUI`.
class MonthlyServiceBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `bEnable` says whether any service is on sale.
  void Apply(bool bEnable);

 private:
  void OnClickBuy(int uid);

  Ref<Grid> uiGrid;
  Ref<Object> item;
  Ref<WithdrawalButton> withdrawalGroup;
  bool bEnablePurchase = false;
};
