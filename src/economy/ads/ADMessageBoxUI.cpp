#include "economy/ads/ADMessageBoxUI.h"

#include "app/sound/AppSound.h"
#include "economy/ads/ADButtonUI.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/Advertisement/ADMessageBoxUI", ADMessageBoxUI)

Ref<ADMessageBoxUI> ADMessageBoxUI::Open(BoxMessage message, MessageBoxExtras extras, ADCategory category,
                                         Callback<> onSuccessAD, Callback<> onCancelAD) {
  constexpr StringId kFreeWithAdvert{965003};
  auto box = MainUI::ActiveUI<ADMessageBoxUI>(UI::ADMessageBoxUI, "BoxUI/Advertisement/ADMessageBoxUI");
  if (!box) return {};
  box->Clear();
  box->Show({std::move(message), std::move(extras)});
  box->category = category;
  box->onSuccessAD = std::move(onSuccessAD);
  box->onCancelAD = std::move(onCancelAD);
  if (box->btn_AD->Apply(ConvertADType(category), kFreeWithAdvert))
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, category);
  return box;
}

void ADMessageBoxUI::Close() { MainUI::InactiveUI(UI::ADMessageBoxUI); }

ADCOUNTLIMIT ADMessageBoxUI::ConvertADType(ADCategory category) {
  return category == ADCategory::SkillChange ? ADCOUNTLIMIT::SkillChange : ADCOUNTLIMIT::None;
}

void ADMessageBoxUI::Describe(Fields& f) {
  MessageBoxUI::Describe(f);
  FIELD(btn_AD);
  METHOD(OnClickAD);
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
