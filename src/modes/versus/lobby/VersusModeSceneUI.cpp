#include "modes/versus/lobby/VersusModeSceneUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/ads/AdManager.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusModeDetailInfoUI.h"
#include "modes/versus/lobby/VersusModeRankListUI.h"
#include "modes/versus/lobby/VersusTopbarBoxUI.h"
#include "social/missions/scene/MissionSubScene.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusModeSceneUI", VersusModeSceneUI)

using Manage::Utility::GetStringFormat;

void VersusModeSceneUI::Describe(Fields& f) {
  FIELDS(uiTopBarBox, uiModeDetailInfo, uiModeRankList, selectButton, buttonEx_InGameStart, btn_AD, sprite_BtnAD,
         label_BtnAD);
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
  At(selectButton, info.modeType())->Set(true, false);
  ApplyADInfo();
}

void VersusModeSceneUI::ApplyADInfo() {
  const VersusDescInfo& desc = VersusManager::Inst().vsDescInfo;
  Ptr<const ADCountLimitData> limit = AdManager::Inst().GetCountLimitData(ADCOUNTLIMIT::LiveBattle);
  bool isOffered = limit && limit->canShow() && desc.isInitialize && !desc.hasTicket();
  UIUtil::SetActive(btn_AD, isOffered);
  UIUtil::SetActive(buttonEx_InGameStart, !isOffered);
  advertDelay.reset();
  if (!isOffered) return;

  if (limit->isDelay()) advertDelay = limit->delayTimer;
  btn_AD->SetEnabled(!advertDelay);
  UIUtil::SetSprite(sprite_BtnAD, advertDelay ? "ad_icon_off" : "ad_icon_on");
  UIUtil::SetLabel(label_BtnAD, GetStringFormat(965002, limit->curCount, limit->maxCount));
}

void VersusModeSceneUI::OnUpdate() {
  if (!advertDelay) return;
  if (advertDelay->isExpire()) return ApplyADInfo();
  TimeSpan left = advertDelay->remainTime();
  UIUtil::SetLabel(label_BtnAD, GetStringFormat(965028, left.hours(), left.minutes(), left.seconds()));
}

void VersusModeSceneUI::OnClickMoveMode(Versus::eModeType mode) {
  AppSound::PlayUISound(mode == Versus::eModeType::Friendly ? UIEffectSound::Ok : UIEffectSound::MenuSelect);
  // The sub-scene that this enters binds the callback anew.
  auto action = onClickMode;
  action(mode);
}

void VersusModeSceneUI::OnClickTrophyRoom() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppScene::Load(SceneType::MissionScene, ToInt(MissionSubSceneType::TrophyRoom), false);
}

void VersusModeSceneUI::OnClickInGameStart() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onInGameStart();
}
