#pragma once

#include "ui/screens/UIBase.h"

class Button;
class TextInput;

/// Lets the user set a number: by typing it, or with the buttons for one less and one more, which can be held down. The
/// widget reports each wanted number through `onAsk`; its owner then decides which number counts, and calls `Show`.
class CountUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Show(int count, int most, int least = 0);
  /// Tells the user that they have typed a number higher than the highest possible one.
  static void TellMost(int most);

  /// Called with the wanted number. Only a typed number can lie outside the limits; an empty field means 0.
  Callback<int> onAsk;

 private:
  /// False if a limit or the owner has refused the change.
  bool Step(int by);
  void Click(int by);
  Routine Hold(int by);
  void OnClickLeft() { Click(-1); }
  void OnClickRight() { Click(1); }
  void OnLongPressLeft() { Start(Hold(-1), "Hold"); }
  void OnLongPressRight() { Start(Hold(1), "Hold"); }
  void OnRelese() { Stop("Hold"); }
  void OnChangeInput();

  Ref<Button> btn_Left, btn_Right;
  Ref<TextInput> input;
  int count_ = 0, most_ = 0, least_ = 0;
};
