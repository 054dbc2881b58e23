/*
 * Keeps the user's progress on each badge and the filled recipes in two maps with the badge's id
 * as key, both built from the tables. Badges start out unowned, and a production moves from
 * `Progress` to `Reward` when its timer has run out. The questions about what can be made combine
 * both maps with the recipe table, while the selection is kept as an id and looked up when needed.
 */
#include "team/badges/TeamAbilityManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "cards/rosters/RosterManager.h"
#include "team/recipes/Production.h"

ACCOUNT(TeamAbilityManager)

void TeamAbilityManager::Initialize() {
  // Ends the life of the old entries, so pointers from `GetTeamAbilityInfo`, `GetMaterial` or
  // `GetTeamAbilityInfos` must not be kept across this call. The selection survives because it is
  // an id.
  lstTeamAbilityInfo.Clear();
  lstMaterial.Clear();
  for (const TeamAbilityData& row : TeamAbilityTBL::Rows())
    lstTeamAbilityInfo.Add(row.uID, {TeamAbilityTBL::Keep(&row)});
  for (const TeamAbilityCreateData& recipe : TeamAbilityCreateTBL::Rows())
    lstMaterial.Add(recipe.teamAbilityID, TeamAbilityMaterial(recipe));
}

void TeamAbilityManager::Destroy() {
  lstTeamAbilityInfo.Clear();
  lstMaterial.Clear();
  ClearSelection();
  rosterType = RosterType::RosterA;
  toggleType = TeamAbilityType::Team;
}

void TeamAbilityManager::InitTrophy() {
  for (const TeamAbilityCreateData& recipe : TeamAbilityCreateTBL::Rows()) {
    // Replaces just the trophies; the cards that the user has put into the recipe stay.
    if (TeamAbilityMaterial* material = GetMaterial(recipe.teamAbilityID)) material->InitTrophyMaterial(recipe);
  }
}

bool TeamAbilityManager::FinishDueProductions() {
  bool isAny = false;
  for (auto& [id, info] : lstTeamAbilityInfo) {
    // A finished badge leaves `Progress` here, so the next call does not report it again.
    if (info.state != TeamAbilityState::Progress || !info.timer.isExpire()) continue;
    info.state = TeamAbilityState::Reward;
    isAny = true;
  }
  return isAny;
}

TeamAbilityManager::Infos TeamAbilityManager::GetTeamAbilityInfos(TeamAbilityType type) const {
  Infos infos;
  for (const auto& [id, info] : lstTeamAbilityInfo) {
    if (FamilyOf(id) == type) infos.push_back(&info);
  }
  return infos;
}

TeamAbilityManager::Badges TeamAbilityManager::GetCompletedTeamAbility() const {
  Badges owned;
  for (const auto& [id, info] : lstTeamAbilityInfo) {
    if (info.bComplete()) owned.push_back(&info.data());
  }
  return owned;
}

TeamAbilityManager::Badges TeamAbilityManager::GetCompletedTeamAbilityByPosition(TeamAbilityType abilityType) const {
  Badges owned = GetCompletedTeamAbility();
  std::erase_if(owned, [&](const TeamAbilityData* badge) { return badge->abilityType() != abilityType; });
  return owned;
}

// Without a recipe nothing is missing, and a parent id that is not in the map is passed over, so
// neither blocks production.
TeamAbilityManager::Badges TeamAbilityManager::GetMissingParents(const TeamAbilityInfo& info) const {
  const TeamAbilityCreateData* recipe = TeamAbilityCreateTBL::Find(info.teamAbilityID());
  if (!recipe) return {};
  Badges missing;
  for (int id : recipe->parentID) {
    const TeamAbilityInfo* parent = lstTeamAbilityInfo.Find(id);
    if (parent && !parent->bComplete()) missing.push_back(&parent->data());
  }
  return missing;
}

bool TeamAbilityManager::IsPossibleManufactureEx(const TeamAbilityInfo& info) const {
  const TeamAbilityMaterial* material = lstMaterial.Find(info.teamAbilityID());
  // A badge without a recipe has nothing to ask for and passes. Otherwise the parents, the cards
  // and the trophies are checked in that order, stopping at the first that falls short.
  return !material ||
         (IsPossibleManufacture(info) && material->bAllRegisted() && Production::HoldsTrophies(material->lstTrophy));
}

bool TeamAbilityManager::IsUseUpperTrophyMaterial(const TeamAbilityMaterial& material) {
  const TeamAbilityCreateData* recipe = TeamAbilityCreateTBL::Find(material.teamAbilityID);
  return recipe && Production::SpendsHarderTrophy(recipe->trophyDatas, material.lstTrophy);
}

bool TeamAbilityManager::HasNotice(const TeamAbilityInfo& info) const {
  const TeamAbilityMaterial* material = lstMaterial.Find(info.teamAbilityID());
  return info.state == TeamAbilityState::None && material && material->IsPossibleFixRegist();
}

bool TeamAbilityManager::SetSelectTeamAbilityInfo(int teamAbilityID) {
  // Works as a toggle, with 0 for no selection: if 5 is selected, choosing 5 gives 0 and false,
  // while choosing 8 gives 8 and true.
  selectedID_ = teamAbilityID == selectedID_ ? 0 : teamAbilityID;
  return selectedID_ != 0;
}

Ptr<Roster> TeamAbilityManager::roster() const { return RosterManager::Inst().FindRoster(ToInt(rosterType)); }
