/*
 * Shows the login's panels one at a time and passes on what the user clicks. The `Update` methods
 * go through `UpdateUI`, which swaps the visible panel, and then fill the new one. The sign-in
 * buttons start a publisher login, whose answer goes to `VaspManager::OnAuthLogin`; the enter
 * button calls `onEnterGame`, which `LoginScene` sets after it has opened this UI.
 */
#include "shell/login/LoginSceneUI.h"

#include "app/assets/ResourcePathConfig.h"
#include "app/frame/BuildConfig.h"
#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "platform/ServiceModule.h"
#include "shell/login/LoginEffectBase.h"
#include "shell/login/LoginScene.h"
#include "shell/login/VaspLogin.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/UIUtil.h"
#include "ui/screens/WaitingUI.h"

TEMPLATE("Login/LoginSceneUI", LoginSceneUI)

void LoginSceneUI::Describe(Fields& f) {
  FIELDS(uiState, uiPatch, uiLoad, uiSelectChannel, uiEnterGame, uiBtn_Vasp, uiBtn_Guest, uiBtn_CPI, label_StateMsg,
         label_Percent, label_PercentLoad, label_Version, uiProgressBar, uiProgressBarLoad);
  METHOD(OnClick_Vasp);
  METHOD(OnClick_Guest);
  METHOD(OnClick_EnterGame);
  METHOD(OnClick_CPI);
}

void LoginSceneUI::Init() {
  // Counts as the current panel from the start, so that the first switch to another one hides it.
  uiCurrent = uiState;
  UIUtil::SetLabel(label_Version, "V " + BuildConfig::VersionName());
  // Both buttons start hidden in an emergency. `UpdateSelectChannel` can still show them later, so
  // the click handlers check again.
  ShowChannels(!VaspManager::isEmergency, !VaspManager::isEmergency);
  MakelocalizationEff(GameSetting::Language);
}

void LoginSceneUI::MakelocalizationEff(GameSetting::LANGUAGE language) {
  // The background is built into the game, because nothing is downloaded before the first patch.
  Ref<Object> effect = UIResc(ResourcePathConfig::g_PathLoginEff, false).GetObject();
  if (effect) loginEffectBase = effect->Get<LoginEffectBase>();
  if (loginEffectBase) loginEffectBase->SetEffectBg(object(), language);
}

Ref<Object> LoginSceneUI::FindNextUI(eLoginUI eUI) const {
  // The enum's value is the index, so the entries must keep the order of `eLoginUI`; index 0
  // stands for no panel.
  return AtOrEmpty(std::array{Ref<Object>(), uiState, uiPatch, uiLoad, uiSelectChannel, uiEnterGame}, eUI);
}

void LoginSceneUI::UpdateUI(eLoginUI eUI) {
  // `exchange` returns the old value, so a call for the panel already shown, as in repeated
  // progress updates, changes nothing.
  if (std::exchange(eCurrent, eUI) == eUI) return;
  UIUtil::SetActive(std::exchange(uiCurrent, FindNextUI(eUI)), false);
  UIUtil::SetActive(uiCurrent, true);
}

void LoginSceneUI::UpdateStateMsg(const Text& msg) {
  UpdateUI(eLoginUI::eLoginState_StateText);
  UIUtil::SetLabel(label_StateMsg, msg);
}

void LoginSceneUI::UpdatePatch(float percent) {
  ShowProgress(eLoginUI::eLoginState_Patch, uiProgressBar, label_Percent, percent);
}

void LoginSceneUI::UpdateLoad(float percent) {
  ShowProgress(eLoginUI::eLoginState_Load, uiProgressBarLoad, label_PercentLoad, percent);
}

void LoginSceneUI::ShowProgress(eLoginUI panel, const Ref<ProgressBar>& bar, const Ref<Label>& label, float percent) {
  // A value above 100 leaves the last progress standing. 45.9 sets the bar to 0.459 and the label
  // to "45%", and the label reaches "100%" no sooner than the value does.
  if (percent > 100) return;
  UpdateUI(panel);
  UIUtil::SetProgressBar(bar, percent / 100);
  UIUtil::SetLabel(label, Format("{0}%", TruncToInt(percent)));
}

void LoginSceneUI::UpdateSelectChannel(bool isGaust) {
  UpdateUI(eLoginUI::eLoginState_SelectChannel);
  ShowChannels(true, isGaust);
}

void LoginSceneUI::ShowChannels(bool platform, bool guest) {
  UIUtil::SetActive(uiBtn_Vasp, platform);
  UIUtil::SetActive(uiBtn_Guest, guest);
}

void LoginSceneUI::UpdateEnterGame() {
  UpdateUI(eLoginUI::eLoginState_EnterGame);
  // The table is asked just on Android, and the offerwall just if the table's switch is 1.
  UIUtil::SetActive(uiBtn_CPI, Platform::Inst().kind == PlatformKind::Android &&
                                   GameCommonTBL::GetData(GameCommonData::CPI_ON_OFF) == 1 &&
                                   ServiceModule::GetOfferwallState());
}

void LoginSceneUI::OnClick_Vasp() {
  // The emergency is checked first, because that call also tells the user why nothing happens.
  if (LoginScene::RefuseInEmergency() || !VaspManager::isVasp()) return;
  WaitingUI::Active(true);
  Sdk::publisher->Login(Sdk::LoginType::Account, &VaspManager::OnAuthLogin);
}

void LoginSceneUI::OnClick_Guest() {
  constexpr StringId kAskGuest{900929};
  if (LoginScene::RefuseInEmergency()) return;
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = kAskGuest}, {this, &LoginSceneUI::GuestLogin});
}

void LoginSceneUI::GuestLogin() {
  // Hides both buttons at once, so that no second login can be started while this one runs.
  ShowChannels(false, false);
  // Without the publisher there is no login to wait for, so the enter panel follows directly.
  if (!VaspManager::isVasp()) return UpdateEnterGame();
  Sdk::publisher->Login(Sdk::LoginType::Guest, &VaspManager::OnAuthLogin);
}

void LoginSceneUI::OnClick_EnterGame() {
  // `CallOnce` uses the callback up, so a second click neither plays the sound nor enters again.
  if (onEnterGame) AppSound::PlayUISound(UIEffectSound::GameStart);
  onEnterGame.CallOnce();
}

void LoginSceneUI::OnClick_CPI() {
  // Does nothing in an emergency, without the box that the sign-in buttons open.
  if (VaspManager::isVasp() && !VaspManager::isEmergency) ServiceModule::ShowOfferwall();
}
