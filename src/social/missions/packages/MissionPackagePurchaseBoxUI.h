#pragma once

#include "ui/boxes/PopupUI.h"

class GoodsPriceUI;
class Label;
class WithdrawalButton;
struct MissionPackageData;

/// A mission package rewards its buyer for playing, step by step. Shows all its rewards before the user buys it.
class MissionPackagePurchaseBoxUI : public PopupUI {
 public:
  static void Open(const Ptr<MissionPackageData>& data);

  void Describe(Fields& f) override;

 protected:
  void OnOk() override;

 private:
  void Apply(const Ptr<MissionPackageData>& data);

  Ref<Label> label_Desc;
  Ref<GoodsPriceUI> uiPrice;
  Ref<WithdrawalButton> go_WithdrawalGroup;
  /// A cell for each step, with its number and its reward.
  std::vector<Ref<Object>> rewards;
  Ptr<MissionPackageData> packageData;
};
