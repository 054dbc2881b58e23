#pragma once

#include "ui/boxes/PopupUI.h"

class HRDerbyRoundUIs;
class Label;

/// A popup with the derby's bracket.
class SeasonHRDerbyBracketBoxUI : public PopupUI {
 protected:
  void Describe(Fields& f) override;
  void Apply(bool isAnim);

 private:
  Ref<HRDerbyRoundUIs> uiRoundUIs;
};

/// Asks whether the user wants to bat now.
class SeasonHRDerbyStartBoxUI : public SeasonHRDerbyBracketBoxUI {
 public:
  static void Open(Callback<> onOk);

  void Describe(Fields& f) override;
};

/// Tells how far the user's batter has come in the derby.
class SeasonHRDerbyResultBoxUI : public SeasonHRDerbyBracketBoxUI {
 public:
  /// Calls `onOk` however the user closes the box.
  static void Open(Callback<> onOk, bool isAnim);

  void Describe(Fields& f) override;
  void OnClose() override;

 private:
  Ref<Label> label_result;
};
