/*
 * Lets the user pick a goal grade and a number of attempts for changing a card's potential, and
 * shows what that many attempts cost. Apply fills both option lists from one table and opens the
 * box, SetCost follows the chosen count, and OnOk passes the two choices to `onClick`.
 */
#include "team/growth/potential/GradeChangeBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialFunctionTBL.h"
#include "engine/scene/FieldList.h"
#include "team/growth/potential/PotentialCostTables.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "team/growth/widgets/RepeatOptionsUI.h"

COMPONENT(GradeChangeBoxUI)

namespace {

RepeatOptionsUI::Option GoalOption(PotentialGrade grade, const PlayerBase& player) {
  // Cards of a kind listed in the table can't aim for A or anything lower. The card's present
  // grade stays selectable, as only lower ones are ruled out.
  bool isBelowItsKind = grade <= PotentialGrade::A && ManagePotentialFunctionTBL::IsContainsKind(player.cardKind());
  return {.value = ToInt(grade),
          .caption = std::string(NameOf(grade)),
          .isEnabled = grade >= player.potentialGrade() && !isBelowItsKind};
}

}  // namespace

void GradeChangeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(lstGrade, lstCount, price);
  METHOD(OnOk);
}

void GradeChangeBoxUI::Apply(const PlayerBase& player) {
  constexpr StringId kTimes{926643};
  std::vector<RepeatOptionsUI::Option> grades, counts;
  for (const ManagePotenTrainingOptionData& row : ManagePotenTrainingOptionTBL::Rows()) {
    if (row.isGrade()) {
      grades.push_back(GoalOption(PotentialGrade(row.destValue), player));
    } else {
      counts.push_back({row.againCount, Manage::Utility::GetStringFormat(kTimes, row.againCount)});
    }
  }
  lstGrade->Apply(grades, ToInt(PotentialGrade::SSS));
  lstCount->Apply(counts, 1);
  lstCount->onChange = {this, &GradeChangeBoxUI::SetCost};
  // Shows the price for the starting count of 1, before the user has changed anything.
  SetCost();
  SetActive(true);
}

void GradeChangeBoxUI::SetCost() {
  // Widened before multiplying, so the product is calculated in 64 bits. With 30 items per attempt
  // and a count of 10, the total is 300.
  int64_t total = int64_t{ManagePotentialGradeChangeTBL::GetItemCount()} * lstCount->value();
  price->SetItem(ManagePotentialGradeChangeTBL::GetItemTID());
  price->Apply(total, total, 0);
}

void GradeChangeBoxUI::OnOk() {
  PopupUI::OnOk();
  onClick(PotentialGrade(lstGrade->value()), lstCount->value());
}
