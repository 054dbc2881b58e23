#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class Sprite;

/// Sums up the user's choices and the price, before the player is created.
class MyPlayerManufactureBoxUI : public PopupUI {
 public:
  static void Open(int costType, int costValue, Callback<> onClickOK);

  void Describe(Fields& f) override;

 private:
  void ApplyValue();

  Ref<Label> label_Name, label_Team, label_Position, label_FormTitle, label_Form, label_Tendency, label_Cost;
  Ref<Sprite> sprite_Cost;
};
