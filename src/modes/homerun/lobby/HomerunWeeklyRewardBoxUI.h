#pragma once

#include "ui/boxes/PopupUI.h"

class HomerunUserInfoUI;
class Label;

/// The user's result in the week that has closed, and the items that it has earned.
class HomerunWeeklyRewardBoxUI : public PopupUI {
 public:
  static void OpenDialog();

  void Describe(Fields& f) override;

 private:
  Ref<Label> label_Week;
  Ref<HomerunUserInfoUI> uiInfo;
};
