/*
 * Holds the tab and the numbers being chosen apart from the season's settings, so they have no
 * effect there until they are confirmed. The tab handlers all lead to `OnChangeTab`, and both the
 * OK button and the advert lead to `Confirm`.
 */
#pragma once

#include "ui/boxes/PopupUI.h"

class ADButtonUI;
class Label;
class Sprite;
class Toggle;
namespace Unit {
class SliderSelectUI;
}

/// Asks how the next game is to be played. The choice only counts once the user presses OK.
class SeasonMatchPlaySelectBoxUI : public PopupUI {
 public:
  // The order matters: `isAuto` treats Auto_Simul and all that follows as automatic, and the value
  // is also the index into `uiToggle`. A new tab for playing oneself must therefore go before
  // Auto_Simul.
  NESTED_ENUM(TogType, int, Play_All, Play_Attack, Play_Defense, Auto_Simul, Auto_Quick, MAX)

  static Ref<SeasonMatchPlaySelectBoxUI> Open(Callback<> onOk);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

 private:
  void Apply();
  void RefreshQuickTicketUIs();
  void SetDefaultSetting(TogType tag);
  void ShowCountSlider(int most, int& count);
  void ShowAdvertOffer();
  bool isAuto() const { return selTagType >= TogType::Auto_Simul; }
  bool isQuick() const { return selTagType == TogType::Auto_Quick; }

  void OnChangeTab(TogType tab);
  void OnClickPlayAllTab() { OnChangeTab(TogType::Play_All); }
  void OnClickPlayAttackTab() { OnChangeTab(TogType::Play_Attack); }
  void OnClickPlayDefenseTab() { OnChangeTab(TogType::Play_Defense); }
  void OnClickAutoSimulTab() { OnChangeTab(TogType::Auto_Simul); }
  void OnClickTeamAutoQuickTab() { OnChangeTab(TogType::Auto_Quick); }
  void OnSelPlayInning(int value);
  void OnSelTicketCount(int value);
  void OnOk() override { Confirm(false); }
  void OnClickAD();
  void OnClickQuickTicketAdd();
  void Confirm(bool isPaidByAdvert);

  // Needs one toggle for each tab, in the order of `TogType`.
  std::vector<Ref<Toggle>> uiToggle;
  Ref<Unit::SliderSelectUI> slider_ticket, slider_inning;
  Ref<Label> label_ticket, label_inning, label_Count, label_TypeDesc, label_PlayDesc;
  Ref<Sprite> sprite_Color;
  Ref<Object> go_BtnOk;
  Ref<ADButtonUI> btn_AD;

  TogType selTagType{};
  int selPassInning = 1, selQuickCount = 1, selSimulCount = 1;
};
