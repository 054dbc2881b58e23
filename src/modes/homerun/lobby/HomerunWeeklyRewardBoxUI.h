#pragma once

#include "ui/boxes/PopupUI.h"

class HomerunUserInfoUI;
class Label;

/// How the week that has closed ended for the user, and the items that it brought him.
class HomerunWeeklyRewardBoxUI : public PopupUI {
 public:
  static void OpenDialog();

  void Describe(Fields& f) override;

 private:
  Ref<Label> label_Week;
  Ref<HomerunUserInfoUI> uiInfo;
};
