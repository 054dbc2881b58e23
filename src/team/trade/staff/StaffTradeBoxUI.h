#pragma once

#include "team/trade/staff/StaffTradeTables.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class ProgressBar;

/// The last question of a staff trade, in which the user gives up some staff cards and is offered others. Here they can
/// buy steps, each of which raises the chance that a certain grade is offered.
class StaffTradeBoxUI : public PopupUI {
 public:
  using Purchases = StaffTradeOptionData::Purchases;
  /// Called with the bought steps and their price.
  using OnTrade = Callback<const Purchases&, int64_t>;

  static void Open(StaffTradeKey key, int suggestCount, OfferRange grades, OnTrade onTrade);

  void Describe(Fields& f) override;

 private:
  void Apply(StaffTradeKey key, int suggestCount, OfferRange grades);
  void RefreshUI();
  int64_t resultCost() const { return option.CostOf(probCount); }
  // In whole percent.
  int resultProb() const { return defaultProb + option.AddedChance(probCount); }
  int probVal(int step) const { return WholePercent(At(option.lstIncrease, step).probVal); }
  /// True if that step can't be bought once more, because all steps together would then add more than `maxProb`.
  bool CheckMaxProb(int step) const;

  void CalcValue(int step);
  void OnClickReset();
  void OnOk() override;

  Ref<Label> label_SuggestCount, label_Grade, label_GradeUp, label_Desc, label_Cost;
  Ref<Object> go_Steps;
  Ref<ProgressBar> bar_Chance;
  std::array<Ref<Button>, StaffTradeOptionData::kMostSteps> button_Increase;
  std::array<Ref<Label>, StaffTradeOptionData::kMostSteps> label_Button, label_StepCost;

  /// The steps on offer; none if the table has no row.
  StaffTradeOptionData option{};
  Purchases probCount{};
  int defaultProb = 0;
  OnTrade onClickStaffTrade;
};
