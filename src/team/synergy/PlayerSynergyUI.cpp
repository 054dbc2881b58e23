/*
 * Runs the popup that lists the synergies of a roster. Apply and the year filter both lead to
 * Relist, which rebuilds `filterDatas`; the rows and the detail view are then drawn from that
 * list. A tap on a row changes only the selection, so it redraws without building the list again.
 */
#include "team/synergy/PlayerSynergyUI.h"

#include "app/helpers/Lists.h"
#include "cards/lists/PlayerListMenu.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/synergy/SynergyDetailInfoUI.h"
#include "team/synergy/SynergyListItemUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("TeamManage/Synergy/PlayerSynergyUI", PlayerSynergyUI)

Ref<PlayerSynergyUI> PlayerSynergyUI::Open(int rosterNo) {
  auto box = MainUI::ActiveUI<PlayerSynergyUI>(UI::TeamDeckSynergyBox, "TeamManage/Synergy/PlayerSynergyUI");
  if (box) box->Apply(rosterNo);
  return box;
}

void PlayerSynergyUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiFilterBox, uiScrollView, uiWrapContent, uiSynergyDetail);
}

void PlayerSynergyUI::Init() {
  // The callbacks are set before Apply gives the list a count, so that rows can be filled when
  // they are asked for.
  uiWrapContent->onFill = {this, &PlayerSynergyUI::FillRow};
  uiFilterBox->onClick = {this, &PlayerSynergyUI::OnClickFilterType};
}

void PlayerSynergyUI::Apply(int roster) {
  constexpr StringId kAllYears{925426};
  // "All years" is entry 0, so the years start at entry 1. OnClickFilterType depends on this
  // shift.
  std::vector<Text> entries{kAllYears};
  for (int year : PlayerSynergyTBL::yearList()) entries.push_back(std::to_string(year));
  uiFilterBox->SetEntries(std::move(entries));
  rosterNo = roster;
  curfilter = 0;
  Relist();
}

void PlayerSynergyUI::Relist() {
  // The progress is worked out anew for the current roster each time, and filter 0 lets every year
  // through.
  filterDatas = Those(Synergy::Utility::GetApplySynergyList(rosterNo),
                      [&](const auto& each) { return curfilter == 0 || each.data->year == curfilter; });
  Sort(filterDatas, Synergy::Utility::CompareOrderNoEx);
  uiWrapContent->SetCount(Count(filterDatas));
  uiScrollView->ResetPosition();
  ShowSelection();
}

void PlayerSynergyUI::ShowSelection() {
  uiWrapContent->Refill();
  // The detail view gets null, and so shows its empty state, if nothing is chosen or the chosen
  // synergy is not in the filtered list.
  uiSynergyDetail->Apply(FindIf(filterDatas, [&](const auto& each) { return each.data->uID == selSynergyID; }));
}

void PlayerSynergyUI::FillRow(Object& row, int /*place*/, int index) {
  const Synergy::Progress& progress = At(filterDatas, index);
  Ref<SynergyListItemUI> item = row.Get<SynergyListItemUI>();
  item->Apply(progress, progress.data->uID == selSynergyID);
  item->onClickSynergy = {this, &PlayerSynergyUI::OnClick_SynergyItem};
}

void PlayerSynergyUI::OnClickFilterType(int entry) {
  if (entry == uiFilterBox->selected()) return;
  uiFilterBox->Select(entry);
  // Entry 1 is index 0, the latest year. Entry 0 gives index -1, which falls outside the list and
  // yields 0, the filter for all years.
  curfilter = AtOrEmpty(PlayerSynergyTBL::yearList(), entry - 1);
  // The chosen synergy may not belong to the new year, so the choice is dropped before the list is
  // rebuilt.
  selSynergyID = 0;
  Relist();
}

void PlayerSynergyUI::OnClick_SynergyItem(int uID) {
  // A second tap on the chosen synergy clears the choice.
  selSynergyID = uID == selSynergyID ? 0 : uID;
  ShowSelection();
}
