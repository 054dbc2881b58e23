/*
 * Shows the team badge levels and the enchant badges for one roster, and passes a chosen badge on
 * to its owner. `Init` creates the rows once, and `Apply` refills them by position, so `Init` has
 * to run first and both must go through levels and enchant badges in the same order.
 */
#include "team/badges/deck/TeamAbilityDeckInfoUI.h"

#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/deck/TeamAbilityDeckInfoItem.h"

COMPONENT(TeamAbilityDeckInfoUI)

using namespace TeamBadgeLevels;

static TeamAbilityManager::Infos EnchantBadges() {
  return TeamAbilityManager::Inst().GetTeamAbilityInfos(TeamAbilityType::Enchant);
}

void TeamAbilityDeckInfoUI::Describe(Fields& f) { FIELDS(uiScroll, uiGrid_Team, uiGrid_Enchant, itemPrefab); }

void TeamAbilityDeckInfoUI::Init() {
  // Only the number of levels is needed here, so no worn badge is given. `Apply` relies on that
  // number staying the same when there is one.
  for (int level = 0; level < Count(GetLevelsWith(nullptr)); ++level)
    lstTeamItemUI.push_back(AddRow(uiGrid_Team, Format("Level{0}", level)));
  for (const TeamAbilityInfo* info : EnchantBadges())
    lstEnchantItemUI.push_back(AddRow(uiGrid_Enchant, Format("Enchant{0}", info->teamAbilityID())));
}

Ref<TeamAbilityDeckInfoItem> TeamAbilityDeckInfoUI::AddRow(const Ref<Object>& section, std::string name) {
  Ref<TeamAbilityDeckInfoItem> row = Instantiate(itemPrefab, section)->Get<TeamAbilityDeckInfoItem>();
  row->object().name = std::move(name);
  // The lambda looks up the panel's callback at the time of the click, so it may be set after the
  // rows exist.
  row->onRegisterInfo = {this, [this](const TeamAbilityData& badge) { onRegisterInfo(badge); }};
  return row;
}

void TeamAbilityDeckInfoUI::Apply(int rosterNo) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  // An unknown number gets a fresh roster, so the rows can still be drawn.
  if (!roster) roster = MakePtr<Roster>(rosterNo);

  int wornID = roster->GetTeamAbilityID(TEAM_ABILITY_EFFECT_CATEGORY::Pentagon_Team);
  Badges shown = GetLevelsWith(TeamAbilityTBL::Find(wornID));
  std::vector<Badges> candidates = GetTeamAbilityDeckInfos(rosterNo);
  TeamCounts myTeam = GetDicMyTeamBadge(rosterNo);
  // One index ties together the row, the badge shown and the candidates of a level.
  for (int level = 0; level < Count(shown); ++level)
    At(lstTeamItemUI, level)->ApplyTeamBadge(*shown[level], candidates[level], myTeam, shown[level]->uID == wornID);

  for (int row = 0; const TeamAbilityInfo* info : EnchantBadges()) {
    At(lstEnchantItemUI, row++)
        ->ApplyEnchant(info->data(), info->GetEnchantDeckActive(rosterNo),
                       roster->IsInTeamAbilityIDs(info->teamAbilityID()));
  }
}

void TeamAbilityDeckInfoUI::ResetPosition() { uiScroll->ResetPosition(); }
