#pragma once

#include "ui/boxes/PopupUI.h"

class ScrollView;
class WithdrawalButton;
class WrapContent;
struct GoodsData;

/// Sells diamonds without leaving the screen on which they ran short.
class RechargeCashBoxUI : public PopupUI {
 public:
  /// Once the store has named its prices.
  static void Open();
  /// Acts on a box that is open.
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
