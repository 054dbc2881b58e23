#pragma once

#include "ui/boxes/PopupUI.h"

class GoodsPriceUI;
class Label;
class WithdrawalButton;
struct MissionPackageData;

/// Sells a mission package, whose buyer gets rewards for playing, step by step. The box shows all these rewards.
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
