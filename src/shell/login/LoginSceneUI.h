/*
 * Declares the screen through which the steps of the login speak to the user. The patch steps
 * drive it from outside: they set a text while they check for updates, a percentage during the
 * download, and another one while bundles are opened. The publisher sign-in calls it when the user
 * has to choose how to sign in.
 */
#pragma once

#include "app/frame/GameSetting.h"
#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class LoginEffectBase;
class ProgressBar;

/// The title screen; it shows one panel at a time, for the state that the login is in.
class LoginSceneUI : public UIBase {
 public:
  NESTED_ENUM(eLoginUI, int, eLoginState_None, eLoginState_StateText, eLoginState_Patch, eLoginState_Load,
              eLoginState_SelectChannel, eLoginState_EnterGame)

  void Describe(Fields& f) override;
  void Init() override;

  void UpdateUI(eLoginUI eUI);
  void UpdateStateMsg(const Text& msg);
  // Both ignore a value above 100.
  void UpdatePatch(float percent);
  void UpdateLoad(float percent);
  // The sign-in code passes false for a user who is authorized already, and Auth_Login also does
  // so when the client's country is CN.
  void UpdateSelectChannel(bool isGaust);
  void UpdateEnterGame();

  void OnClick_Vasp();
  void OnClick_Guest();
  void OnClick_EnterGame();
  void OnClick_CPI();

  Callback<> onEnterGame;

 private:
  Ref<Object> FindNextUI(eLoginUI eUI) const;
  void ShowProgress(eLoginUI panel, const Ref<ProgressBar>& bar, const Ref<Label>& label, float percent);
  void ShowChannels(bool platform, bool guest);
  void MakelocalizationEff(GameSetting::LANGUAGE language);
  void GuestLogin();

  Ref<Object> uiState, uiPatch, uiLoad, uiSelectChannel, uiEnterGame, uiBtn_Vasp, uiBtn_Guest, uiBtn_CPI;
  Ref<Label> label_StateMsg, label_Percent, label_PercentLoad, label_Version;
  Ref<ProgressBar> uiProgressBar, uiProgressBarLoad;
  Ref<LoginEffectBase> loginEffectBase;
  eLoginUI eCurrent = eLoginUI::eLoginState_None;
  Ref<Object> uiCurrent;
};
