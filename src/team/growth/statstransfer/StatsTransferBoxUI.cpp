#include "team/growth/statstransfer/StatsTransferBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/GearLoss.h"
#include "cards/utility/ItemUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "team/growth/statstransfer/ManageStatGiveCostTBL.h"
#include "ui/boxes/MessageUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StatsTransferBoxUI)

using namespace Manage::Utility;

void StatsTransferBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiCard, obj_oneCost, obj_duoCost, label_Cost, label_DuoCost_A, label_DuoCost_B, toggle_Select, label_Toggles,
         label_Notice, btn_OK);
  METHOD(OnClickTransCount_A);
  METHOD(OnClickTransCount_B);
  METHOD(OnClickTransCount_C);
  METHOD(OnClickOK);
}

void StatsTransferBoxUI::Apply(const Ptr<PlayerBase>& resource, bool isSameKind) {
  constexpr StringId kTimes{880764}, kIsUsedUp{880762};
  SetActive(true);
  isSametype = isSameKind;
  uiCard->Apply(resource);
  UIUtil::SetLabel(label_Notice, WithGearLoss(GetString(kIsUsedUp), {resource}));
  for (int count = 1; const Ref<Label>& label : label_Toggles)
    UIUtil::SetLabel(label, GetStringFormat(kTimes, count++));
  obj_oneCost->SetActive(isSametype);
  obj_duoCost->SetActive(!isSametype);
  toggle_Select->Set(true);
  OnSetInfo(1);
}

void StatsTransferBoxUI::OnSetInfo(int count) {
  const ManageStatGiveCostData* sameData = ManageStatGiveCostTBL::GetData(true, count);
  const ManageStatGiveCostData* charged = ManageStatGiveCostTBL::GetData(isSametype, count);
  transCount = count;
  cost_ = charged ? charged->transferCost : 0;
  btn_OK->SetEnabled(charged);
  UIColor color = CanPay() ? CustomColor::Color_07 : CustomColor::Color_15;
  for (const Ref<Label>& total : {label_Cost, label_DuoCost_B})
    UIUtil::SetLabel(total, charged ? std::to_string(cost_) : "-", color);
  UIUtil::SetLabel(label_DuoCost_A, charged && sameData ? std::to_string(cost_ - sameData->transferCost) : "-");
}

void StatsTransferBoxUI::OnClickOK() {
  constexpr StringId kTooFewTokens{880784};
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  if (!CanPay()) return MessageUI::Active(kTooFewTokens);
  onClickOK(transCount);
}

bool StatsTransferBoxUI::CanPay() const { return GetMyItemCount(ITEM_EFFECT_CATEGORY::StatTransfer) >= cost_; }
