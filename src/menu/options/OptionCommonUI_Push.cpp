/*
 * Handles the notification switches of the tab. Each change passes `MayChangePush`, is written to
 * `GameSetting` and ends in `UpdatePush`, which redraws the switches from the stored values and
 * reports them. The stored settings therefore decide what is shown, and the switches are only read
 * to learn what the user clicked. The kinds of game reminders are chosen in a separate box that
 * hands back bit flags.
 */
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/base/Date.h"
#include "engine/services/Platform.h"
#include "menu/options/OptionCommonUI.h"
#include "menu/options/OptionMessages.h"
#include "menu/options/OptionPushBoxUI.h"
#include "menu/options/OptionSwitch.h"
#include "platform/device/PluginsUtility.h"
#include "platform/publisher/VaspManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

using GameSetting::UpdateSetting;
using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

namespace {

// Sets each bit from 0 up to that of `TURNVERSUS`: if that were bit 3, (2 << 3) - 1 would give 15,
// or binary 1111. A kind with a higher number would not be included.
constexpr int kEveryKind = (2 << ToInt(PushType::TURNVERSUS)) - 1;

/// Only users who play in Korean are asked about notifications at night, and told what they have agreed to.
bool IsKorean() { return GameSetting::Language == GameSetting::LANGUAGE::KOR; }

void ShowSetAllowPushPopup(bool isNight, bool isAllowPush) {
  constexpr StringId kLogLine{992008}, kGameTitle{992011}, kNightNotices{992022}, kNotice{991017}, kAccepted{992009},
      kDeclined{992010};
  DateTime today = DateTime::Now();
  std::string notice =
      GetStringFormat(kLogLine, GetString(kGameTitle), Format("{0}.{1}.{2}", today.year(), today.month(), today.day()),
                      GetString(isNight ? kNightNotices : kNotice), GetString(isAllowPush ? kAccepted : kDeclined));
  if (Platform::Inst().isEditor()) return MessageUI::Active(notice, {.activeTime = 2});
  Brackwood::Plugins::Utility::_ShowToastMsg(notice);
}

}  // namespace

// During an emergency the two main switches are locked here, and `ShowPush` locks the one for the
// night. The platform is asked only if there is one.
void OptionCommonUI::InitPush() {
  UIUtil::SetActive(group_All, Platform::Inst().kind != PlatformKind::IPhone);
  if (VaspManager::isEmergency) {
    Toggle_All->SetUsable(false);
    Toggle_Notify->SetUsable(false);
  } else if (VaspManager::isVasp()) {
    Sdk::publisher->GetRemotePush({this, &OptionCommonUI::OnGetRemotePush});
  }
}

void OptionCommonUI::OnGetRemotePush(const Sdk::Result& result, const Sdk::RemotePush&) {
  constexpr StringId kSettingsNotRead{992023};
  if (!result.isSuccess()) return MessageUI::Active(GetStringFormat(kSettingsNotRead, NameOf(result.errorCode)));
  UpdateSetting(SettingType::PushNotify, GameSetting::IsPushNotify);
  UpdateSetting(SettingType::PushNight, GameSetting::IsPushNight);
  ShowPush();
}

bool OptionCommonUI::MayChangePush() {
  constexpr StringId kMaintenance{990002};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!VaspManager::isEmergency) return true;
  MessageUI::Active(kMaintenance);
  // The click has already moved the switch, while the setting is unchanged, so drawing from the
  // settings undoes the move.
  ShowPush();
  return false;
}

// Turning this on selects every kind but leaves the night setting as it was; turning it off clears
// that, too.
void OptionCommonUI::OnPushAll() {
  if (!MayChangePush()) return;
  bool isOn = Toggle_All->value();
  UpdateSetting(SettingType::PushNotify, isOn);
  UpdateSetting(SettingType::PushGame, isOn ? kEveryKind : 0);
  UpdateSetting(SettingType::PushAll, isOn);
  UpdateSetting(SettingType::PushNight, isOn && GameSetting::IsPushNight);
  UpdatePush(ModifiedPush::All);
}

void OptionCommonUI::OnPushNotify() {
  if (!MayChangePush()) return;
  UpdateSetting(SettingType::PushNotify, Toggle_Notify->value());
  // Night notices are cleared in both directions, so the user has to agree to them again after
  // turning notifications back on.
  UpdateSetting(SettingType::PushNight, false);
  UpdatePush(ModifiedPush::Notify);
}

void OptionCommonUI::OnPushNightNotice() {
  if (!MayChangePush()) return;
  UpdateSetting(SettingType::PushNight, Toggle_NightNotify->value());
  UpdatePush(ModifiedPush::Night);
}

void OptionCommonUI::OnPushGame() {
  if (MayChangePush()) OptionPushBoxUI::Open({this, &OptionCommonUI::OnClickPushBoxOK});
}

void OptionCommonUI::OnClickPushBoxOK(int flags) {
  UpdateSetting(SettingType::PushGame, flags);
  UpdatePush(ModifiedPush::Game);
}

// `ShowPush` has to come first, because `ShowConsent` reads the switches and should report what
// was stored. If no kind of reminder is left, those already planned on the device are deleted.
void OptionCommonUI::UpdatePush(ModifiedPush modifiedPushType) {
  ShowPush();
  if (IsKorean()) ShowConsent(modifiedPushType);
  if (GameSetting::IsPushGame == 0) Brackwood::Wrapper::LocalPush::DeleteAll();
  if (modifiedPushType != ModifiedPush::None)
    Net::GProtocol::OnSend_N_UPDATE_USER_PUSH_OPTION(GameSetting::IsPushGame, GameSetting::IsPushNight);
  VaspManager::UpdatePush();
}

void OptionCommonUI::ShowPush() {
  bool wantsEveryKind = GameSetting::IsPushGame & 1 << ToInt(PushType::ALL);
  Toggle_Notify->Show(GameSetting::IsPushNotify);
  // Needs both settings: with notifications on but the `ALL` bit cleared in the box, this switch
  // shows off.
  Toggle_All->Show(GameSetting::IsPushNotify && wantsEveryKind);
  Toggle_NightNotify->Show(GameSetting::IsPushNight);
  Toggle_NightNotify->SetUsable(GameSetting::IsPushNotify && !VaspManager::isEmergency);
  UIUtil::SetActive(group_Night, IsKorean());
}

// `Game` and `None` show no message. `All` uses the same general text as `Notify`, with only the
// night switch having its own.
void OptionCommonUI::ShowConsent(ModifiedPush modifiedPushType) const {
  if (modifiedPushType == ModifiedPush::Night) ShowSetAllowPushPopup(true, Toggle_NightNotify->value());
  if (modifiedPushType == ModifiedPush::Notify) ShowSetAllowPushPopup(false, Toggle_Notify->value());
  if (modifiedPushType == ModifiedPush::All) ShowSetAllowPushPopup(false, Toggle_All->value());
}
