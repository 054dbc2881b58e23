/*
 * Draws the roster's badge slots from the roster type held in `TeamAbilityManager`, and opens
 * `TeamAbilityEquipBoxUI` for a tapped slot. Choosing a roster changes only the manager; the
 * redraw comes back through `requests.onRefresh`, so `requests` has to be set before the user can
 * tap.
 */
#include "team/badges/slots/TeamAbilityInfoUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/slots/TeamAbilityEquipBoxUI.h"
#include "team/badges/slots/TeamAbilityUI.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityInfoUI", TeamAbilityInfoUI)

using RosterType = TeamAbilityManager::RosterType;

void TeamAbilityInfoUI::Describe(Fields& f) {
  FIELDS(toggle_RosterA, toggle_RosterB, lstTeamAbility);
  f("OnClickRosterA", this, [this] { OnClickRoster(Roster::defRosterNo); });
  f("OnClickRosterB", this, [this] { OnClickRoster(Roster::maxRosterNo); });
}

void TeamAbilityInfoUI::Init() {
  for (const auto& row : lstTeamAbility) row->onClickButton = {this, &TeamAbilityInfoUI::OnClickEquip};
}

void TeamAbilityInfoUI::Apply() {
  const TeamAbilityManager& manager = TeamAbilityManager::Inst();
  (manager.rosterType == RosterType::RosterB ? toggle_RosterB : toggle_RosterA)->SetQuietly(true);
  Ptr<Roster> roster = manager.roster();
  // A row's place in the list decides its shape: the first row gets 1, the second 2. Reordering
  // the rows changes which slot each one shows.
  for (int number = 1; const auto& row : lstTeamAbility) {
    auto shape = static_cast<TEAM_ABILITY_EFFECT_CATEGORY>(number++);
    row->Apply(roster ? TeamAbilityTBL::Find(roster->GetTeamAbilityID(shape)) : nullptr, shape);
  }
}

void TeamAbilityInfoUI::OnClickRoster(int rosterNo) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (RosterManager::Inst().FindRoster(rosterNo)) {
    // The cast needs the values of `RosterType` to equal the roster numbers.
    TeamAbilityManager::Inst().rosterType = static_cast<RosterType>(rosterNo);
  } else {
    requests.onClickRosterB();
  }
  // Also needed when the roster doesn't exist: the roster type hasn't changed then, and the redraw
  // puts the toggle back on the roster still shown.
  requests.onRefresh();
}

void TeamAbilityInfoUI::OnClickEquip(TEAM_ABILITY_EFFECT_CATEGORY shape) {
  TeamAbilityEquipBoxUI::Open(TeamAbilityManager::Inst().roster(), shape, requests);
}
