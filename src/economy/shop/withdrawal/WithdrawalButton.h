#pragma once

#include "ui/screens/UIBase.h"

/// Leads from whatever sells for real money to the terms of withdrawal. It shows only where the law asks for it.
class WithdrawalButton : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Say so once the screen knows what it sells.
  void Show(bool sellsForMoney = true);
  void OnClickWithdrawal();
};
