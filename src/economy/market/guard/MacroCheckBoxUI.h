#pragma once

#include "ui/boxes/PopupUI.h"

class Button;
class Label;

/// Has the user type four digits on a shuffled pad, which a program that repeats taps cannot.
class MacroCheckBoxUI : public PopupUI {
 public:
  /// At once for a user who taps like a person, else when he has passed the check.
  static void Pass(Callback<> action);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  static constexpr int kDigits = 4, kDeleteKey = 9, kOkKey = 11;

  /// Deals new digits and a new pad.
  void Apply();
  void Refresh();
  void OnClickKey(int key);
  void OnClickOk();
  void OnClose() override;

  // Three in a row; below the digits stand delete, the last digit and OK.
  std::array<Ref<Button>, 12> keys;
  std::array<Ref<Label>, kDigits> label_CheckNo, label_UserNo;
  std::array<Ref<Object>, kDigits> sprite_CurrBox;

  std::string checkNo_, userNo_;
  /// The text of each key; only the digits are used.
  std::array<std::string, 12> pad_;
  Callback<> onClearMacro;
};
