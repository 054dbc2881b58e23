#include "team/badges/deck/TeamAbilityDeckUI.h"

#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "team/badges/deck/TeamAbilityDeckInfoUI.h"
#include "team/badges/deck/TeamAbilityDeckRosterUI.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityDeckUI", TeamAbilityDeckUI)

void TeamAbilityDeckUI::Describe(Fields& f) { FIELDS(ARosterUI, BRosterUI, infoUI); }

void TeamAbilityDeckUI::Init() {
  for (const auto& panel : {ARosterUI, BRosterUI}) {
    panel->onClickRoster = {this, &TeamAbilityDeckUI::OnClickRoster};
    panel->onClickRosterAdd = {this, [this] { requests.onClickRosterB(); }};
  }
  infoUI->Init();
  infoUI->onRegisterInfo = {this, &TeamAbilityDeckUI::OnRegistInfo};
}

void TeamAbilityDeckUI::Apply() {
  ARosterUI->Apply(Roster::defRosterNo, selectRosterNo);
  BRosterUI->Apply(Roster::maxRosterNo, selectRosterNo);
  infoUI->Apply(selectRosterNo);
}

void TeamAbilityDeckUI::RefreshEffect() {
  (selectRosterNo == Roster::defRosterNo ? ARosterUI : BRosterUI)->RefreshEffect();
}

void TeamAbilityDeckUI::OnClickRoster(int rosterNo) {
  selectRosterNo = rosterNo;
  Apply();
  infoUI->ResetPosition();
}

void TeamAbilityDeckUI::OnRegistInfo(const TeamAbilityData& badge) {
  if (Ptr<Roster> roster = RosterManager::Inst().FindRoster(selectRosterNo))
    requests.onClickTeamAbilityRegist(roster, badge);
}
