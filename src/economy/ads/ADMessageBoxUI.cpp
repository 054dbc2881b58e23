#include "economy/ads/ADMessageBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "engine/ui/Button.h"
#include "engine/ui/ClipPlayer.h"
#include "shell/global/DataGlobalProtocol.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Advertisement/ADMessageBoxUI", ADMessageBoxUI)

using Manage::Utility::GetStringFormat;

Ref<ADMessageBoxUI> ADMessageBoxUI::Open(BoxMessage message, MessageBoxExtras extras, ADCategory category,
                                         Callback<> onSuccessAD, Callback<> onCancelAD) {
  auto box = MainUI::ActiveUI<ADMessageBoxUI>(UI::ADMessageBoxUI, "BoxUI/Advertisement/ADMessageBoxUI");
  if (!box) return {};
  box->Clear();
  box->Show({std::move(message), std::move(extras)});
  box->ApplyTimerAD(category, std::move(onSuccessAD), std::move(onCancelAD));
  if (auto limit = AdManager::Inst().GetCountLimitData(ConvertADType(category));
      limit && limit->canShow() && !limit->isDelay())
    DataGlobalProtocol::Inst().OnSend_N_COMMERCIAL_INFO(ADAction::Offer, category);
  return box;
}

void ADMessageBoxUI::Close() { MainUI::InactiveUI(UI::ADMessageBoxUI); }

ADCOUNTLIMIT ADMessageBoxUI::ConvertADType(ADCategory category) {
  return category == ADCategory::SkillChange ? ADCOUNTLIMIT::SkillChange : ADCOUNTLIMIT::None;
}

void ADMessageBoxUI::Describe(Fields& f) {
  MessageBoxUI::Describe(f);
  FIELD(btn_AD);
  FIELD(sprite_AD);
  FIELD(label_AD);
  METHOD(OnClickAD);
}

void ADMessageBoxUI::ApplyTimerAD(ADCategory adCategory, Callback<> onSuccess, Callback<> onCancel) {
  onSuccessAD = std::move(onSuccess);
  onCancelAD = std::move(onCancel);
  Stop("delay");
  Refresh(adCategory);
  if (auto limit = AdManager::Inst().GetCountLimitData(ConvertADType(category)); limit && limit->isDelay())
    Start(CountDelayDown(limit->delayTimer), "delay");
}

void ADMessageBoxUI::Refresh(ADCategory adCategory) {
  category = adCategory;
  auto limit = AdManager::Inst().GetCountLimitData(ConvertADType(category));
  UIUtil::SetActive(btn_AD, limit && limit->canShow());
  if (!limit) return;
  UIUtil::SetLabel(label_AD, GetStringFormat(StringId{965003}, limit->curCount, limit->maxCount));
  UIUtil::SetSprite(sprite_AD, limit->isDelay() ? "ad_icon_off" : "ad_icon_on");
  UIUtil::SetButtonEnable(btn_AD, !limit->isDelay());
}

Routine ADMessageBoxUI::CountDelayDown(ExpireTimer timer) {
  while (!timer.isExpire()) {
    UIUtil::SetLabel(label_AD, GetStringFormat(StringId{965028}, timer.hours(), timer.minutes(), timer.seconds()));
    co_await RealSeconds{1};
  }
  Refresh(category);
}

void ADMessageBoxUI::PlayAnimation() {
  if (animation) animation->Play();
}

void ADMessageBoxUI::StopAnimation() {
  if (animation) animation->JumpToEnd();
}

void ADMessageBoxUI::OnClickAD() {
  Clear();
  auto onReward = [onSuccess = onSuccessAD] {
    AppSound::PlayUISound(UIEffectSound::Ok);
    onSuccess();
  };
  RewardedVideoPlugin::ShowRV(onReward, onCancelAD, category);
}
