#pragma once

#include "economy/equipment/EquipOptions.h"
#include "team/ability/TeamAbilityInfo.h"
#include "team/ability/TeamAbilityMaterial.h"

class Roster;

/// The user's badges and their recipes, and what he has chosen on the badge screen.
class TeamAbilityManager : public Singleton<TeamAbilityManager> {
 public:
  using Infos = std::vector<const TeamAbilityInfo*>;
  using Badges = std::vector<const TeamAbilityData*>;
  using RosterType = TeamManage::Equip::RosterType;

  /// Every badge anew and not produced, until the server says otherwise; the choices stay.
  void Initialize();
  /// The choices go too.
  void Destroy();
  /// After the trophy room has changed.
  void InitTrophy();

  /// Turns the productions whose time is up into badges to collect; whether there was one.
  bool FinishDueProductions();

  // Null for an unknown badge.
  TeamAbilityInfo* GetTeamAbilityInfo(int teamAbilityID) { return lstTeamAbilityInfo.Find(teamAbilityID); }
  TeamAbilityMaterial* GetMaterial(int teamAbilityID) { return lstMaterial.Find(teamAbilityID); }
  Infos GetTeamAbilityInfos(TeamAbilityType type) const;
  /// The badges that the user owns.
  Badges GetCompletedTeamAbility() const;
  Badges GetCompletedTeamAbilityByPosition(TeamAbilityType abilityType) const;

  /// The badges that must be owned before this one, and are not.
  Badges GetMissingParents(const TeamAbilityInfo& info) const;
  bool IsPossibleManufacture(const TeamAbilityInfo& info) const { return GetMissingParents(info).empty(); }
  /// Also has all its cards and trophies.
  bool IsPossibleManufactureEx(const TeamAbilityInfo& info) const;
  static bool IsUseUpperTrophyMaterial(const TeamAbilityMaterial& material);
  /// Not yet made, and the user has a player that its recipe names.
  bool HasNotice(const TeamAbilityInfo& info) const;

  /// Null without a selection.
  TeamAbilityInfo* selectInfo() { return GetTeamAbilityInfo(selectedID_); }
  /// Selecting the selected badge clears the selection, and gives false.
  bool SetSelectTeamAbilityInfo(int teamAbilityID);
  void ClearSelection() { selectedID_ = 0; }
  Ptr<Roster> roster() const;

  /// The roster that the two trees equip.
  RosterType rosterType = RosterType::RosterA;
  /// The tab: `Pitcher`, `Batter` or `Team`.
  TeamAbilityType toggleType = TeamAbilityType::Team;

 private:
  Map<int, TeamAbilityInfo> lstTeamAbilityInfo;
  Map<int, TeamAbilityMaterial> lstMaterial;
  int selectedID_ = 0;
};
