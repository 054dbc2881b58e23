#include "modes/versus/lobby/VersusModeSceneUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "economy/ads/ADButtonUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusModeDetailInfoUI.h"
#include "modes/versus/lobby/VersusModeRankListUI.h"
#include "modes/versus/lobby/VersusTopbarBoxUI.h"
#include "social/missions/scene/MissionSubScene.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusModeSceneUI", VersusModeSceneUI)

void VersusModeSceneUI::Describe(Fields& f) {
  FIELDS(uiTopBarBox, uiModeDetailInfo, uiModeRankList, selectButton, buttonEx_InGameStart, btn_AD);
  METHOD(OnClickAction);
  METHOD(OnClickSimul);
  METHOD(OnClickMoveFriendly);
  METHOD(OnClickTrophyRoom);
  METHOD(OnClickInGameStart);
  METHOD(OnClickAD);
}

void VersusModeSceneUI::Apply(VersusInfo& info) {
  uiModeDetailInfo->Apply(info);
  uiModeRankList->Apply(info);
  At(selectButton, info.modeType())->SetQuietly(true);
  ApplyADInfo();
}

void VersusModeSceneUI::ApplyADInfo() {
  constexpr StringId kFreeMatch{965002};
  const VersusDescInfo& desc = VersusManager::Inst().vsDescInfo;
  btn_AD->Apply(ADCOUNTLIMIT::LiveBattle, kFreeMatch);
  if (!desc.isInitialize || desc.hasTicket()) btn_AD->SetActive(false);
  UIUtil::SetActive(buttonEx_InGameStart, !btn_AD->isActive());
}

void VersusModeSceneUI::OnClickMoveMode(Versus::eModeType mode) {
  AppSound::PlayUISound(mode == Versus::eModeType::Friendly ? UIEffectSound::Ok : UIEffectSound::MenuSelect);
  // Calls a copy: the action enters a sub-scene, which replaces `onClickMode`.
  auto action = onClickMode;
  action(mode);
}

void VersusModeSceneUI::OnClickTrophyRoom() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppScene::Load(SceneType::MissionScene, ToInt(MissionSubSceneType::TrophyRoom));
}

void VersusModeSceneUI::OnClickInGameStart() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onInGameStart();
}
