#include "team/growth/awakening/ChargeExpUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/ExpGauge.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/awakening/EventInfoUI.h"
#include "team/growth/awakening/TargetSelectUI.h"
#include "team/growth/materials/MaterialChoice.h"
#include "team/growth/materials/MaterialListUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(ChargeExpUI)

void ChargeExpUI::Describe(Fields& f) {
  FIELDS(target, sprite_Leath_L, sprite_Leath_R, progress_Current, progress_Charging, label_Price, label_Count,
         uiMatList, btnUseExpItem, btnChargeExp, btnOpenSelectStaff, goEvt, uiEvtInfo);
  METHOD(OnEventInfo);
}

void ChargeExpUI::Initialize(Callback<int> onClickTarget, Callback<int> onClickSrcCard, Callback<int> onClickItem) {
  target->onClickUID = std::move(onClickTarget);
  uiMatList->onClickCard = std::move(onClickSrcCard);
  uiMatList->onClickItem = std::move(onClickItem);
  progress_Current->SetColors(TargetSelectUI::FillingColor(), TargetSelectUI::FullColor());
  uiEvtInfo->SetActive(false);
}

bool ChargeExpUI::Shuts() { return uiEvtInfo->Shuts(); }

void ChargeExpUI::Apply(const MaterialChoice& choice) {
  constexpr StringId kNothing{926343}, kCountOfMost{926342};
  using namespace Manage::Utility;
  using TeamManage::Upgrade::Utility::PercentOf;
  target->Apply(choice.target);
  goEvt->SetActive(!Net::EVENT_INFO::awakeningExpEvts.empty());
  progress_Current->SetPercent(PercentOf(choice.gathered, choice.required));
  progress_Charging->SetPercent(PercentOf(choice.realTotalExp(), choice.required));
  UIUtil::SetLabel(label_Price,
                   choice.isEnough() ? GetString(kNothing) : GetMoneyText(choice.required - choice.realTotalExp()));
  UIUtil::SetLabel(label_Count, GetStringFormat(kCountOfMost, choice.realTotalCount(), choice.rules.maxCount));
  uiMatList->Apply(choice);
  btnChargeExp->SetEnabled(choice.totalPlayerExp() > 0);
  SetFull(choice.gathered >= choice.required);
}

void ChargeExpUI::SetFull(bool isFull) {
  for (const auto& laurel : {sprite_Leath_L, sprite_Leath_R})
    UIUtil::SetSprite(laurel, isFull ? "img_leath_gold" : "img_leath_gray");
  btnUseExpItem->SetEnabled(!isFull);
  UIUtil::SetActive(btnChargeExp, !isFull);
  UIUtil::SetActive(btnOpenSelectStaff, isFull);
}

void ChargeExpUI::OnEventInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  uiEvtInfo->Open();
}
