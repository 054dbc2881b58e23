#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
struct MyPlayerPositionTendencyData;

/// One of the strengths from which the user chooses, with its price. A created player has one strength, which raises
/// some of his stats.
class TendencyItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const MyPlayerPositionTendencyData& tendency, bool isChosen);

  Callback<int> onClickItem;

 private:
  void OnClickItem() { onClickItem(tendencyType); }

  Ref<Label> label_Title, label_Desc, label_Cost;
  Ref<Sprite> sprite_Cost;
  Ref<Object> toggle_CheckBox;
  int tendencyType = 0;
};

/// Lets the user choose the player's strength.
class MyPlayerTendencyBoxUI : public PopupUI {
 public:
  static void Open(int position, int tendencyType, Callback<int> onClickOK);

  void Describe(Fields& f) override;

 private:
  void Apply();
  void OnOk() override;

  std::vector<Ref<TendencyItemUI>> rows;
  Callback<int> onClickOK;
  int position = 0, tempTendencyType = 0;
};
