#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

class MyPlayerBackNumberBtnUI;
class MyPlayerNameBtnUI;

/// The tab for the player's name, club and back number, and for the colour of his card.
class BasicSettingUI : public SettingPageUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply() override;

  /// Called when the name, the club or the number changes. Without all three, the player can't be created.
  Callback<> enableCheck;

 private:
  void OnClickClubSelect();
  void ShowClub();

  Ref<MyPlayerNameBtnUI> inputPlayerName;
  Ref<MyPlayerBackNumberBtnUI> inputPlayerBackNum;
  Ref<Label> label_Club;
};
