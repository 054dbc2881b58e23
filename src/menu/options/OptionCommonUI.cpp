/*
 * Runs the tab for account, language and publisher links. `Init` decides by build configuration
 * and platform which parts exist, and `Refresh` fills in texts, account state and notification
 * switches from the current settings. Button handlers play a sound and then pass the work on to
 * the service module, the platform, a box or the game server. Language changes come back from the
 * selection box through callbacks, after the box has already written the new value to
 * `GameSetting`. The diamond details take a round trip: a request goes out, and
 * `SetCashDetailInfo` later shows what was stored in `UserBase`.
 */
#include "menu/options/OptionCommonUI.h"

#include "app/frame/BuildConfig.h"
#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/tables/strings/StringTBL.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "menu/options/OptionLanguageSelectBoxUI.h"
#include "menu/options/OptionMessages.h"
#include "menu/options/OptionSwitch.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "ui/boxes/DeleteBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"

TEMPLATE("Option/common", OptionCommonUI)

using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kCopied{991078};
// Indices of `label` that the code below uses. `kCaptions` has the texts of the labels that never change.
constexpr int kPlatformName = 1, kPlayerID = 3, kSignIn = 8, kLanguageName = 18;
// Pairs an index of `label` with its text id. The ids don't follow the indices (5 has 991011, but
// 6 has 991010), so neither can be computed from the other.
constexpr std::pair<int, int> kCaptions[] = {{0, 991004},  {1, 991005},  {2, 991006},  {4, 991009},  {5, 991011},
                                             {6, 991010},  {9, 991014},  {10, 991015}, {11, 991016}, {12, 991017},
                                             {13, 991018}, {14, 991019}, {15, 991020}, {16, 991021}, {17, 991022},
                                             {24, 991080}, {25, 991085}, {26, 991086}};
constexpr int kLicenseAddress = 991064;

}  // namespace

void OptionCommonUI::Describe(Fields& f) {
  FIELDS(label, label_version, label_license, Toggle_All, Toggle_Notify, Toggle_NightNotify, uiCashDetail, group_All,
         group_Night, FirstLogin, vaspgroup, obj_Delete, obj_License, Btn_Language, Btn_privacy, toggle_facebook,
         toggle_google);
  METHOD(OnLanguage);
  METHOD(OnLogin);
  METHOD(OnCsCodeCopy);
  METHOD(Oninquire);
  METHOD(OnPrivacy);
  METHOD(OnCommunity);
  METHOD(OnVasp);
  METHOD(OnLicense);
  METHOD(OnDelete);
  METHOD(OnCashDetail);
  METHOD(OnCloseCashDetail);
  METHOD(OnPushAll);
  METHOD(OnPushNotify);
  METHOD(OnPushNightNotice);
  METHOD(OnPushGame);
}

void OptionCommonUI::Init() {
  UIUtil::SetActive(Btn_Language, Config::isQSL());
  UIUtil::SetActive(label[kPlatformName], Config::isQSL());
  UIUtil::SetActive(obj_License, Config::isQSL());
  UIUtil::SetActive(Btn_privacy, !Config::isRJV());
  UIUtil::SetActive(toggle_facebook, !Config::isQSL());
  UIUtil::SetActive(toggle_google, Config::isRJV());
  UIUtil::SetActive(obj_Delete, Platform::Inst().kind != PlatformKind::Android);
  InitPush();
}

// Returns true if there was an open cash panel to close, and false if there was nothing to do
// here.
bool OptionCommonUI::Shuts() {
  if (!uiCashDetail.root->activeSelf()) return false;
  OnCloseCashDetail();
  return true;
}

// Calls `UpdatePush` without a kind of change, so the platform gets the settings but the game
// server gets no message.
void OptionCommonUI::Refresh() {
  SetString();
  UpdatePush();
}

void OptionCommonUI::SetString() {
  constexpr StringId kLicences{991063}, kVersion{991008};
  for (auto [entry, text] : kCaptions) UIUtil::SetLabel(label[entry], StringId{text});
  // The name shown is picked by the current language, so this label is set here and is not part of
  // `kCaptions`.
  UIUtil::SetLabel(label[kLanguageName], StringId{At(kLanguageNames, GameSetting::Language)});
  UIUtil::SetLabel(label_license, kLicences);
  UIUtil::SetLabel(label_version, GetStringFormat(kVersion, BuildConfig::VersionName()));
  ShowAccount();
}

// The caption of the sign-in button follows `IsAccount`, the same test by which `OnLogin` chooses
// between signing out and signing in. Both have to change together.
void OptionCommonUI::ShowAccount() {
  constexpr StringId kPlayerId{991007}, kSignOut{991031}, kSignInText{991013};
  UIUtil::SetLabel(label[kPlayerID], GetStringFormat(kPlayerId, ServiceModule::GetPID()));
  UIUtil::SetLabel(label[kSignIn], ServiceModule::IsAccount() ? kSignOut : kSignInText);
  UIUtil::SetActive(FirstLogin, ServiceModule::IsGuest());
  UIUtil::SetActive(vaspgroup, Config::isQSL() && !VaspManager::isEmergency);
}

void OptionCommonUI::OnLanguage() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OptionLanguageSelectBoxUI::Open({this, &OptionCommonUI::OnLanguageChange},
                                  {this, &OptionCommonUI::OnNameLanguageChange});
}

// Runs after the box has set `GameSetting::Language`, so the value read here is the new one. It is
// saved first, then the owner's callback runs, and then the publisher's SDK (if present), the game
// server and the fonts follow.
void OptionCommonUI::OnLanguageChange() {
  GameSetting::LANGUAGE language = GameSetting::Language;
  GameSetting::UpdateSetting(SettingType::Language, ToInt(language));
  LanguageChangeAction();
  if (VaspManager::isVasp()) Sdk::publisher->gameLanguage = VaspManager::FindStringISO639_1(language);
  Net::GProtocol::OnSend_N_UPDATE_USER_LANGUAGE_OPTION(static_cast<uint8_t>(language));
  Manage::Utility::ChangeFontByLanguage(language);
}

void OptionCommonUI::OnNameLanguageChange() {
  GameSetting::UpdateSetting(SettingType::NameLanguage, ToInt(GameSetting::Name_Language));
  NameLanguageChangeAction();
}

// One button serves both directions: a user with an account is signed out, and others are signed
// in. The waiting sign goes up only on the way to `VaspLogin`, as the other branches return before
// it.
void OptionCommonUI::OnLogin() {
  constexpr StringId kMaintenance{990002};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Without the platform no answer would come, and the waiting sign would stay.
  if (VaspManager::isEmergency || !VaspManager::isVasp()) return MessageUI::Active(kMaintenance);
  if (ServiceModule::IsAccount()) return VaspManager::Auth_Logout();
  WaitingUI::Active(true);
  ServiceModule::VaspLogin();
}

void OptionCommonUI::OnCsCodeCopy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Platform::Inst().SetClipboard(ServiceModule::GetPID());
  MessageUI::Active(kCopied);
}

void OptionCommonUI::Oninquire() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ServiceModule::showInquire();
}

void OptionCommonUI::OnPrivacy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ServiceModule::ShowPrivacy();
}

void OptionCommonUI::OnCommunity() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ServiceModule::ShowCommunity();
}

void OptionCommonUI::OnVasp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ServiceModule::ShowVasp();
}

void OptionCommonUI::OnLicense() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The address is itself an entry of the string table, and its Korean text is used whatever
  // language the user plays in.
  Platform::Inst().OpenUrl(StringTBL::GetString(kLicenseAddress, GameSetting::LANGUAGE::KOR));
}

void OptionCommonUI::OnDelete() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  DeleteBoxUI::Open(onClickAccountDelete);
}

// Only asks the server. The panel stays closed until `SetCashDetailInfo` is called, so that it
// doesn't open with old amounts.
void OptionCommonUI::OnCashDetail() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_USER_CASH_INFO();
}

void OptionCommonUI::OnCloseCashDetail() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  UIUtil::SetActive(uiCashDetail.root, false);
}

void OptionCommonUI::SetCashDetailInfo() {
  UIUtil::SetActive(uiCashDetail.root, true);
  uiCashDetail.Apply();
}

// Captions go to entries 0 to 3 in the order of the list, so entry 0 gets 991081 and entry 3 gets
// 991084. The amounts are those last stored in `UserBase`, which `OnRecv_A_USER_CASH_INFO` fills.
void OptionCommonUI::CashDetailBoxUI::Apply() {
  for (int entry = 0; int text : {991081, 991082, 991083, 991084}) stringUIs.Apply(entry++, StringId{text});
  const UserCashInfo& cash = UserBase::Inst().userCashInfo;
  UIUtil::SetLabel(label_RealCash, Manage::Utility::GetMoneyText(cash.GetRealCash()));
  UIUtil::SetLabel(label_FreeCash, Manage::Utility::GetMoneyText(cash.GetFreeCash()));
}
