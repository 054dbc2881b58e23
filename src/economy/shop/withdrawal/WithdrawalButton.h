#pragma once

#include "ui/screens/UIBase.h"

/// Leads to the terms for withdrawing from a purchase, on every screen that sells for real money. It only shows where
/// the law requires it.
class WithdrawalButton : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Call this when the screen knows whether it sells for real money.
  void Show(bool sellsForMoney = true);
  void OnClickWithdrawal();
};
