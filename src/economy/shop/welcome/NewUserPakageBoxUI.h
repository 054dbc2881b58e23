#pragma once

#include "ui/boxes/PopupUI.h"

class Grid;
class MiddleBoxBaseFrameUI;
class WithdrawalButton;
struct GoodsData;

/// Sells the packages that welcome new and returning users.
class NewUserPakageBoxUI : public PopupUI {
 public:
  /// Opens once the device's store has sent its prices.
  static void Open();

  void Describe(Fields& f) override;

 private:
  static void OpenPopup();
  void Apply();
  void Purchase(const Ptr<GoodsData>& goods);

  Ref<MiddleBoxBaseFrameUI> frame;
  Ref<Grid> grid_List;
  Ref<Object> element;
  Ref<WithdrawalButton> withdrawalGroup;
};
