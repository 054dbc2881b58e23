#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

class MyPlayerBackNumberBtnUI;
class MyPlayerNameBtnUI;

/// His name, club and back number, and the colour of his card.
class BasicSettingUI : public SettingPageUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply() override;

  /// Something changed that he cannot do without.
  Callback<> enableCheck;

 private:
  void OnClickClubSelect();
  void ShowClub();

  Ref<MyPlayerNameBtnUI> inputPlayerName;
  Ref<MyPlayerBackNumberBtnUI> inputPlayerBackNum;
  Ref<Label> label_Club;
};
