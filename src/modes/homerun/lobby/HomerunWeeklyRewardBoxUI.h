#pragma once

#include "ui/boxes/PopupUI.h"

class HomerunUserInfoUI;
class Label;

/// The user's result in the home run race of the week that has ended, and the rewards for it.
class HomerunWeeklyRewardBoxUI : public PopupUI {
 public:
  static void OpenDialog();

  void Describe(Fields& f) override;

 private:
  Ref<Label> label_Week;
  Ref<HomerunUserInfoUI> uiInfo;
};
