#pragma once

#include "economy/items/ItemUnit.h"

class Button;
class Label;
class TextInput;
namespace Unit {
class ItemUnitUI;
}

/// One experience item with a count that is stepped, held or typed. It only asks; its box decides.
class EnchantExpItem : public Component {
 public:
  void Describe(Fields& f) override;
  /// With the count that the user owns.
  void Apply(const ItemUnit& owned);
  void SetSelectCount(int count);
  int itemUID() const { return owned_.itemID; }

  /// The item, and the count that is asked for.
  Callback<int, int> changeUseCount;

 private:
  /// False when a limit refused it.
  bool Step(int by);
  void Click(int by);
  Routine Hold(int by);
  void OnClickLeft() { Click(-1); }
  void OnClickRight() { Click(1); }
  void OnLongPressLeft() { Start(Hold(-1), "Hold"); }
  void OnLongPressRight() { Start(Hold(1), "Hold"); }
  void OnRelese() { Stop("Hold"); }
  void OnChangeInput();
  void OnClickSubmit() { SetSelectCount(selectCount); }

  Ref<Unit::ItemUnitUI> itemUnitUI;
  Ref<Label> label_Name, label_Exp, label_HaveCount;
  Ref<TextInput> inputField;
  Ref<Button> btn_Left, btn_Right;
  ItemUnit owned_;
  int selectCount = 0;
};
