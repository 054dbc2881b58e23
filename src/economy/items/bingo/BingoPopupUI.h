#pragma once

#include "economy/ads/ADBingoData.h"
#include "engine/scene/Routine.h"
#include "ui/boxes/PopupUI.h"

class BingoItem;
class BingoRewardItem;
class Button;
class Label;
class Sprite;

namespace Unit {
class ItemUnitUI;
}

/// The board on which the user completes slots by watching adverts. A full line earns an extra reward.
class BingoPopupUI : public PopupUI {
 public:
  static void Open(const ADBingoData& data);
  /// Redraws the board if it is open.
  static void Refresh();

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(const ADBingoData& newData);
  void ApplyBingoInfo();
  void ApplyButton();
  void ShowTimes();
  void SelectSlot(int index);
  void OnClickAD();
  Routine Countdown();

  Ref<Label> label_ADCount, label_Timer, label_ExpireTime, label_Name;
  Ref<Unit::ItemUnitUI> itemUnitUI;
  Ref<Object> grid_Bingo, go_ExpireAD;
  Ref<Button> btn_AD;
  Ref<Sprite> sprite_ADIcon;
  std::vector<Ref<BingoItem>> items;
  /// One widget for each line, in the order of the lines' numbers.
  std::vector<Ref<BingoRewardItem>> bingoRewardItems;
  ADBingoData data;
  /// The chosen slot; -1 for none.
  int selectIndex = -1;
};
