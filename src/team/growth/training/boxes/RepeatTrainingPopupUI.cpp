/*
 * Lets the user set up a series of trainings and checks that they can pay for it. Open stores the
 * two prices, fills the options and shows the cost, which is worked out again whenever the count
 * changes. OnClickOk compares the cost of the whole series with what the user owns, then closes
 * the popup and hands both choices to the caller.
 */
#include "team/growth/training/boxes/RepeatTrainingPopupUI.h"

#include "app/text/TextUtility.h"
#include "economy/events/EventDiscount.h"
#include "engine/scene/FieldList.h"
#include "team/growth/training/tables/ManageTrainingOptionTBL.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "team/growth/widgets/RepeatOptionsUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

TEMPLATE("TeamManage/Upgrade/RepeatTrainingPopupUI", RepeatTrainingPopupUI)

Ref<RepeatTrainingPopupUI> RepeatTrainingPopupUI::Open(TrainingPrice run, TrainingPrice reset, Answer onClickOk) {
  constexpr StringId kPerfectLikelier{925765};
  auto popup =
      MainUI::ActiveUI<RepeatTrainingPopupUI>(UI::RepeatTrainingPopupUI, "TeamManage/Upgrade/RepeatTrainingPopupUI");
  // The caller gets an empty reference if the popup could not be opened, and onClickOk is then
  // never called.
  if (!popup) return {};
  popup->run_ = run;
  popup->reset_ = reset;
  popup->onClickOk = std::move(onClickOk);
  int perfectRate = Net::EVENT_INFO::trainingPerfectEvtRate;
  popup->perfectEvent->SetActive(perfectRate > 0);
  popup->perfectEvent->SetString(perfectRate, kPerfectLikelier);
  // The options have to be filled first, since SetCostLabel reads the chosen count from them.
  popup->ApplyOptions();
  popup->SetCostLabel();
  return popup;
}

void RepeatTrainingPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(trainingGoalUI, trainingCountUI, pointCost, resetCost, perfectEvent);
  METHOD(OnClickOk);
}

void RepeatTrainingPopupUI::ApplyOptions() {
  constexpr StringId kTimes{925759};
  using Table = ManageTrainingOptionTBL;
  std::vector<RepeatOptionsUI::Option> goals, counts;
  for (const ManageTrainingOptionData* row : Table::GetData(Table::Type::Grade)) {
    Color color = TeamManage::Upgrade::Utility::GetColor_TrainingGrade(TrainingGrade{row->tranningGrade}, false);
    goals.push_back({row->tranningGrade, StringId{Table::GetGradeStringID(row->tranningGrade)}, color});
  }
  // Puts the highest grade first, whatever the order of the table.
  std::ranges::stable_sort(goals, std::greater(), &RepeatOptionsUI::Option::value);
  for (const ManageTrainingOptionData* row : Table::GetData(Table::Type::Count))
    counts.push_back({row->tranningCount, Manage::Utility::GetStringFormat(kTimes, row->tranningCount)});
  trainingGoalUI->Apply(goals, ToInt(TrainingGrade::Perfect));
  trainingCountUI->Apply(counts, 1);
  // Only the count needs this: the goal can end a series early, but does not change the most that
  // it can cost.
  trainingCountUI->onChange = {this, &RepeatTrainingPopupUI::SetCostLabel};
}

int RepeatTrainingPopupUI::selectTranningCount() const { return trainingCountUI->value(); }

void RepeatTrainingPopupUI::SetCostLabel() {
  // For 3 trainings at 10 points and resets at 5 diamonds, this shows 30 points and 2 resets for
  // 10 diamonds. A single training shows 0 for resets.
  pointCost->Apply(run_.origin * selectTranningCount(), run_.cost() * selectTranningCount(), run_.evtRate);
  resetCost->Apply(reset_.origin * nResetCount(), reset_.cost() * nResetCount(), reset_.evtRate);
}

void RepeatTrainingPopupUI::OnClickOk() {
  constexpr StringId kTooFewDiamonds{925772}, kTooFewPoints{925771}, kTooFewOfBoth{925757};
  const UserBase& user = UserBase::Inst();
  // The user must own enough for the full count, even though the goal may be reached sooner.
  bool hasPoints = user.trainingPoint.Get() >= run_.cost() * selectTranningCount();
  bool hasCash = user.GetMoney(E_GAME_MONEY::eGM_CASH) >= reset_.cost() * nResetCount();
  // If the points suffice, diamonds must be what is missing; if not, hasCash tells whether only
  // points are missing or both. The popup stays open, so the user can choose a lower count.
  if (!hasPoints || !hasCash)
    return MessageUI::Active(hasPoints ? kTooFewDiamonds : hasCash ? kTooFewPoints : kTooFewOfBoth);
  // OnClose only deactivates the popup, so the choices can still be read for the callback.
  OnClose();
  onClickOk(TrainingGrade{trainingGoalUI->value()}, selectTranningCount());
}
