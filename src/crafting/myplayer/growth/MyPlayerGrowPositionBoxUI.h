#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class Picture;
struct PositionStep;

/// Asks whether to use lessons, a kind of item, to improve a player's grade at a position.
class MyPlayerGrowPositionBoxUI : public PopupUI {
 public:
  static void Open(const PositionStep& step, Callback<> onClickOK);

  void Describe(Fields& f) override;

 private:
  void Apply(const PositionStep& step);

  Ref<Picture> texture_Icon;
  Ref<Label> label_ItemName, label_ItemCount, label_Desc;
};
