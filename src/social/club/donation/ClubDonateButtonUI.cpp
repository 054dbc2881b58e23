#include "social/club/donation/ClubDonateButtonUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/donation/ClubDonateTBL.h"
#include "social/club/donation/DonateCalc.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/DonateButtons", ClubDonateButtonUI)

void ClubDonateButtonUI::Describe(Fields& f) {
  FIELDS(label_Donate, slotNames);
  METHOD(OnSlot1);
  METHOD(OnSlot2);
  METHOD(OnSlot3);
  METHOD(OnReset);
}

void ClubDonateButtonUI::SetTiers(int currency) {
  tiers = ClubDonateTBL::GetMoneyList(currency);
  for (int slot = 0; const Ref<Label>& name : slotNames) {
    if (HasIndex(tiers, slot)) UIUtil::SetLabel(name, tiers[slot]->unitDesc);
    ++slot;
  }
}

void ClubDonateButtonUI::Show(const DonateCalc& calc) {
  constexpr StringId kDailyLimit{970247};
  constexpr int kLimitColor = 15;
  if (calc.isMax()) {
    UIUtil::SetLabel(label_Donate, kDailyLimit, ContentsColorTBL::GetColor(kLimitColor));
  } else {
    UIUtil::SetLabel(label_Donate, Manage::Utility::GetMoneyText(calc.use), Color::White());
  }
}

void ClubDonateButtonUI::Press(int slot) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (HasIndex(tiers, slot)) onPress(*tiers[slot]);
}

void ClubDonateButtonUI::OnReset() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onReset();
}
