#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// Sums up what was chosen, and its price, before the player is made.
class MyPlayerManufactureBoxUI : public UIBase {
 public:
  static void Open(int costType, int costValue, Callback<> onClickOK);

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void ApplyValue();
  void OnClickOk();
  void OnClose() { Shuts(); }

  Ref<Label> label_Name, label_Team, label_Position, label_FormTitle, label_Form, label_Tendency, label_Cost;
  Ref<Sprite> sprite_Cost;
  Callback<> onClickOK;
};
