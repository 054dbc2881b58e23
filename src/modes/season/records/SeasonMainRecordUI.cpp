/*
 * Switches between the team, pitcher and batter pages and refreshes only the chosen one. Apply
 * merely chooses the team's tab, and the content follows through the callback set in Init, so Init
 * has to run first.
 */
#include "modes/season/records/SeasonMainRecordUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/records/SeasonMainTeamRecordUI.h"
#include "modes/season/records/SeasonPlayerRecordListGroupUI.h"

TEMPLATE("Season/SeasonMainRecordUI", SeasonMainRecordUI)

void SeasonMainRecordUI::Describe(Fields& f) { FIELDS(uiRecordTab, uiTeamRecord, uiPitcherRecord, uiBatterRecord); }

void SeasonMainRecordUI::Init() {
  uiRecordTab->onChangeTab = {this, &SeasonMainRecordUI::OnClickChangeTab};
  uiPitcherRecord->Init();
  uiBatterRecord->Init();
}

void SeasonMainRecordUI::OnClickChangeTab(SeasonSquadTabUI::Tab tab) {
  using enum SeasonSquadTabUI::Tab;
  uiTeamRecord->SetActive(tab == Team);
  uiPitcherRecord->SetActive(tab == Pitchers);
  uiBatterRecord->SetActive(tab == Batters);
  // The team's page needs the season manager passed in; the other two share a type and an Apply
  // without arguments.
  if (tab == Team) return uiTeamRecord->Apply(SeasonManager::Inst());
  (tab == Pitchers ? uiPitcherRecord : uiBatterRecord)->Apply();
}
