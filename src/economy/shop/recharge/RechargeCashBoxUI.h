#pragma once

#include "ui/boxes/PopupUI.h"

class ScrollView;
class WithdrawalButton;
class WrapContent;
struct GoodsData;

/// Sells diamonds on the screen where the user has run out of them.
class RechargeCashBoxUI : public PopupUI {
 public:
  /// Opens once the device's store has sent its prices.
  static void Open();
  /// Redraws the box if it is open.
  static void RefreshList();

  void Describe(Fields& f) override;
  void Init() override;

 private:
  static void OpenPopup();
  void Apply();

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> grid;
  Ref<WithdrawalButton> withdrawalGroup;
  std::vector<Ptr<GoodsData>> goods_;
};
