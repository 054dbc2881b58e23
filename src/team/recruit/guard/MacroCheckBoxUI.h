#pragma once

#include "ui/boxes/PopupUI.h"

class Button;
class Label;

/// Asks the user to type four digits on a shuffled pad, which a program that repeats taps can't do.
class MacroCheckBoxUI : public PopupUI {
 public:
  /// Runs `action`. If `MacroBlocker` suspects a program, the user has to pass the check first.
  static void Pass(Callback<> action);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  static constexpr int kDigits = 4, kDeleteKey = 9, kOkKey = 11;

  /// Chooses new digits and shuffles the pad.
  void Apply();
  void Refresh();
  void OnClickKey(int key);
  void OnClickOk();
  void OnClose() override;

  // Rows of three keys; the last row has delete, the tenth digit and OK.
  std::array<Ref<Button>, 12> keys;
  std::array<Ref<Label>, kDigits> label_CheckNo, label_UserNo;
  std::array<Ref<Object>, kDigits> sprite_CurrBox;

  std::string checkNo_, userNo_;
  /// The digit on each key; empty for delete and OK.
  std::array<std::string, 12> pad_;
  Callback<> onClearMacro;
};
