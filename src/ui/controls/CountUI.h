#pragma once

#include "ui/screens/UIBase.h"

class Button;
class TextInput;

/// "How many?": a number to type, between a button for one less and one for one more, which may be held. The number
/// counts as it is typed, without a confirmation. The widget only asks for it: its owner decides, and answers with
/// `Show`.
class CountUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Show(int count, int most, int least = 0);
  /// Tells the user that they have typed a number higher than the highest possible one.
  static void TellMost(int most);

  /// The number asked for. Only a typed one may lie outside the limits; an empty field asks for 0.
  Callback<int> onAsk;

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

  Ref<Button> btn_Left, btn_Right;
  Ref<TextInput> input;
  int count_ = 0, most_ = 0, least_ = 0;
};
