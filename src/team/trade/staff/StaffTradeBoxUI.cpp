#include "team/trade/staff/StaffTradeBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ProgressBar.h"
#include "team/trade/widgets/TradeInfoUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/StaffTradeBoxUI", StaffTradeBoxUI)

using Manage::Utility::GetMoneyText;
using Manage::Utility::GetStringFormat;

constexpr int kCertain = 100;

void StaffTradeBoxUI::Open(StaffTradeKey key, int suggestCount, OfferRange grades, OnTrade onTrade) {
  auto box = MainUI::ActiveUI<StaffTradeBoxUI>(UI::StaffTradePopupUI, "TeamManage/StaffTradeBoxUI");
  if (!box) return;
  box->onClickStaffTrade = std::move(onTrade);
  box->Apply(key, suggestCount, grades);
}

void StaffTradeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_SuggestCount, label_Grade, label_GradeUp, label_Desc, label_Cost, go_Steps, bar_Chance, button_Increase,
         label_Button, label_StepCost);
  f("OnClick_FirstButton", this, [this] { CalcValue(0); });
  f("OnClick_SecondButton", this, [this] { CalcValue(1); });
  f("OnClick_ThirdButton", this, [this] { CalcValue(2); });
  METHOD(OnClickReset);
  METHOD(OnOk);
}

void StaffTradeBoxUI::Apply(StaffTradeKey key, int suggestCount, OfferRange grades) {
  constexpr StringId kAboutChance{941028}, kBonus{941029};
  const StaffTradeOptionData* steps = StaffTradeOptionTBL::Find(key.key());
  const StaffTradePerData* chances = StaffTradePerTBL::Find(key.key());
  option = steps ? *steps : StaffTradeOptionData{};
  defaultProb = chances ? WholePercent(chances->ChanceOf(option.increaseGrade)) : 0;
  probCount = {};

  UIUtil::SetLabel(label_SuggestCount, std::to_string(suggestCount));
  UIUtil::SetLabel(label_Grade, TradeInfoUI::GradeText(grades));
  UIUtil::SetLabel(label_Desc, GetStringFormat(kAboutChance, WholePercent(option.maxProb)));
  go_Steps->SetActive(!option.lstIncrease.empty());
  for (int step = 0; step < Count(button_Increase); ++step) {
    UIUtil::SetActive(button_Increase[step], HasIndex(option.lstIncrease, step));
    if (!HasIndex(option.lstIncrease, step)) continue;
    UIUtil::SetLabel(label_Button[step], GetStringFormat(kBonus, probVal(step)));
    UIUtil::SetLabel(label_StepCost[step], GetMoneyText(option.lstIncrease[step].cost));
  }
  RefreshUI();
}

void StaffTradeBoxUI::RefreshUI() {
  constexpr StringId kGradeChance{941027};
  int chance = std::clamp(resultProb(), 0, kCertain);
  UIUtil::SetLabel(label_GradeUp, GetStringFormat(kGradeChance, option.increaseGrade, chance));
  bar_Chance->Set(float(chance) / kCertain);
  UIUtil::SetLabel(label_Cost, GetMoneyText(resultCost()));
  for (int step = 0; step < Count(option.lstIncrease); ++step)
    button_Increase[step]->SetEnabled(!CheckMaxProb(step) && chance < kCertain);
}

bool StaffTradeBoxUI::CheckMaxProb(int step) const {
  return probVal(step) + option.AddedChance(probCount) > WholePercent(option.maxProb);
}

void StaffTradeBoxUI::CalcValue(int step) {
  constexpr StringId kChanceAtMost{941030};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (CheckMaxProb(step)) return MessageUI::Active(kChanceAtMost);
  ++probCount[step];
  RefreshUI();
}

void StaffTradeBoxUI::OnClickReset() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  probCount = {};
  RefreshUI();
}

void StaffTradeBoxUI::OnOk() {
  onClickStaffTrade(probCount, resultCost());
  OnClose();
}
