/*
 * Joins the three design tabs into one widget: it passes the pages' events on to its own callbacks
 * and shows one page at a time. Init connects the pages, Apply resets them for a new design, and a
 * tap on a tab goes through ChooseTab.
 */
#include "crafting/myplayer/creation/MyPlayerMainSettingUI.h"

#include "app/sound/AppSound.h"
#include "crafting/myplayer/creation/BasicSettingUI.h"
#include "crafting/myplayer/creation/CostumeSettingUI.h"
#include "crafting/myplayer/creation/PositionSettingUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"

TEMPLATE("Legend/MyPlayer/MyPlayerMainSettingUI", MyPlayerMainSettingUI)

void MyPlayerMainSettingUI::Describe(Fields& f) {
  FIELDS(uiBasicSetting, uiPositionSetting, uiCostumeSetting, uiToggles);
  METHOD(OnClick_BasicSetting);
  METHOD(OnClick_PositionSetting);
  METHOD(OnClick_CostumeSetting);
}

void MyPlayerMainSettingUI::Init() {
  for (SettingPageUI* page :
       std::initializer_list<SettingPageUI*>{uiBasicSetting.get(), uiPositionSetting.get(), uiCostumeSetting.get()}) {
    // The lambdas look up this widget's callbacks only when an event comes, so the owner can still
    // set or replace them after Init.
    page->onClickItem = {this, [this](MyCostumeType type) { onClickItem(type); }};
    page->onCheckOpenItemList = {this, [this](MyCostumeType type, bool isOpen) { onCheckOpenItemList(type, isOpen); }};
    page->Init();
  }
  uiBasicSetting->enableCheck = {this, [this] { enableCheck(); }};
  uiPositionSetting->onClickPosition = {this, [this] { onClickPosition(); }};
  uiPositionSetting->onClickTendency = {this, [this] { onClickTendency(); }};
}

void MyPlayerMainSettingUI::Apply() {
  uiBasicSetting->Apply();
  uiPositionSetting->Apply();
  uiCostumeSetting->Apply();
  // ChooseTab wouldn't do here: it returns early if BASIC is already the current tab, and
  // otherwise plays a sound and calls onClickTab.
  SetTabUI(TabType::BASIC);
}

void MyPlayerMainSettingUI::ChooseTab(TabType tab) {
  // A tap on the current tab changes nothing, so an open list stays open.
  if (tab == tab_) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetTabUI(tab);
  onClickTab(tab);
}

void MyPlayerMainSettingUI::SetTabUI(TabType tab) {
  tab_ = tab;
  // Toggle 0 belongs to the TabType with the number 0, and so on, so the toggles in the layout
  // must follow the order of the enum.
  for (int i = 0; i < Count(uiToggles); ++i) uiToggles[i]->SetQuietly(i == ToInt(tab));
  uiBasicSetting->SetActive(tab == TabType::BASIC);
  uiPositionSetting->SetActive(tab == TabType::POSITION);
  uiCostumeSetting->SetActive(tab == TabType::COSTUME);
  // Lists are closed on the hidden pages too, so that none is still open when the user comes back
  // to its tab.
  uiBasicSetting->CloseItemList();
  uiPositionSetting->CloseItemList();
  uiCostumeSetting->CloseItemList();
}
