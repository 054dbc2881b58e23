#include "economy/shop/special/SpecialItemBoxUI.h"

#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/missionpackages/MissionPackageBoxUI.h"
#include "economy/shop/special/MonthlyServiceBoxUI.h"
#include "economy/shop/special/SpecialOffersBoxUI.h"
#include "engine/base/Date.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/SpecialItemBoxUI", SpecialItemBoxUI)

Ref<SpecialItemBoxUI> SpecialItemBoxUI::Current() {
  return MainUI::IsActiveUI(UI::SpecialItemBoxUI) ? MainUI::GetUI<SpecialItemBoxUI>(UI::SpecialItemBoxUI) : nullptr;
}

void SpecialItemBoxUI::Open() {
  bool isNew = !Current();
  auto box = MainUI::ActiveUI<SpecialItemBoxUI>(UI::SpecialItemBoxUI, "Shop/SpecialItemBoxUI");
  if (!box) return;
  if (isNew) box->currTab = Tab::SpecialOffers;
  box->Apply();
}

void SpecialItemBoxUI::Open(Tab tab) {
  Open();
  if (Ref<SpecialItemBoxUI> box = Current()) box->OnClick_Tab(tab);
}

void SpecialItemBoxUI::Refresh_SpecialOffersUI() {
  if (Ref<SpecialItemBoxUI> box = Current()) box->uiSpecialOffers->Apply();
}

void SpecialItemBoxUI::Refresh_PremiumServiceUI(bool bEnable) {
  if (Ref<SpecialItemBoxUI> box = Current()) box->uiPremiumService->Apply(bEnable);
}

void SpecialItemBoxUI::Refresh_MissionPackageUI(int uid, int step) {
  if (Ref<SpecialItemBoxUI> box = Current()) box->uiMissionPackage->Refresh(uid, step);
}

void SpecialItemBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle_Items, uiSpecialOffers, uiPremiumService, uiMissionPackage);
  f("OnClick_SpecialOffers", this, [this] { OnClick_Tab(Tab::SpecialOffers); });
  f("OnClick_PremiumService", this, [this] { OnClick_Tab(Tab::PremiumService); });
  f("OnClick_MissionPackage", this, [this] { OnClick_Tab(Tab::MissionPackage); });
}

void SpecialItemBoxUI::Init() {
  uiSpecialOffers->Init();
  uiPremiumService->Init();
  uiMissionPackage->Init();
}

void SpecialItemBoxUI::OnClick_Tab(Tab tab) {
  if (std::exchange(currTab, tab) == tab) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Apply();
  if (tab == Tab::SpecialOffers) Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
  if (tab == Tab::PremiumService) Net::GProtocol::OnSend_R_SHOP_PREMIUM_BUFF_LIST();
  if (tab == Tab::MissionPackage) Net::GProtocol::OnSend_R_SHOP_MISSION_LIST();
}

void SpecialItemBoxUI::Apply() {
  At(toggle_Items, currTab)->SetQuietly(true);
  UIUtil::SetActive(uiSpecialOffers, currTab == Tab::SpecialOffers);
  UIUtil::SetActive(uiPremiumService, currTab == Tab::PremiumService);
  UIUtil::SetActive(uiMissionPackage, currTab == Tab::MissionPackage);
  if (currTab == Tab::SpecialOffers) uiSpecialOffers->Apply();
  if (currTab == Tab::MissionPackage) uiMissionPackage->Apply();
}

void SpecialItemBoxUI::OnClose() {
  PopupUI::OnClose();
  int today = DateTime::Now().day();
  if (GameSetting::loginDate != today) GameSetting::UpdateSetting(SettingType::LoginDate, today);
}
