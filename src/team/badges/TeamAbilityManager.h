#pragma once

#include "cards/equipment/EquipOptions.h"
#include "team/badges/TeamAbilityInfo.h"
#include "team/badges/TeamAbilityMaterial.h"

class Roster;

/// Badges (`TeamAbility`) make the players of a roster stronger. This has the user's badges, the recipes by which
/// badges are made, and what the user has chosen on the badge screen.
class TeamAbilityManager : public Singleton<TeamAbilityManager> {
 public:
  using Infos = std::vector<const TeamAbilityInfo*>;
  using Badges = std::vector<const TeamAbilityData*>;
  using RosterType = TeamManage::Equip::RosterType;

  /// Lists every badge as not produced, until the server says otherwise; the user's choices stay.
  void Initialize();
  /// Forgets everything, including the user's choices.
  void Destroy();
  /// Chooses anew which trophies each recipe would spend. Call this when the trophy room has changed.
  void InitTrophy();

  /// Turns the productions whose time is up into badges to collect; true if there was one.
  bool FinishDueProductions();

  // Null for an unknown badge.
  TeamAbilityInfo* GetTeamAbilityInfo(int teamAbilityID) { return lstTeamAbilityInfo.Find(teamAbilityID); }
  TeamAbilityMaterial* GetMaterial(int teamAbilityID) { return lstMaterial.Find(teamAbilityID); }
  Infos GetTeamAbilityInfos(TeamAbilityType type) const;
  /// The badges that the user owns.
  Badges GetCompletedTeamAbility() const;
  Badges GetCompletedTeamAbilityByPosition(TeamAbilityType abilityType) const;

  /// Returns the badges that the user needs before this one and does not own yet.
  Badges GetMissingParents(const TeamAbilityInfo& info) const;
  bool IsPossibleManufacture(const TeamAbilityInfo& info) const { return GetMissingParents(info).empty(); }
  /// Whether the badge can be produced now, with all badges, cards and trophies that it needs.
  bool IsPossibleManufactureEx(const TeamAbilityInfo& info) const;
  static bool IsUseUpperTrophyMaterial(const TeamAbilityMaterial& material);
  /// Whether the badge is not yet made, and the user has a player whom its recipe names.
  bool HasNotice(const TeamAbilityInfo& info) const;

  /// The selected badge; null if there is none.
  TeamAbilityInfo* selectInfo() { return GetTeamAbilityInfo(selectedID_); }
  /// Selects the badge, or clears the selection and gives false if it is selected already.
  bool SetSelectTeamAbilityInfo(int teamAbilityID);
  void ClearSelection() { selectedID_ = 0; }
  Ptr<Roster> roster() const;

  /// The roster on which the user puts the badges for pitchers and batters.
  RosterType rosterType = RosterType::RosterA;
  /// The tab: `Pitcher`, `Batter` or `Team`.
  TeamAbilityType toggleType = TeamAbilityType::Team;

 private:
  Map<int, TeamAbilityInfo> lstTeamAbilityInfo;
  Map<int, TeamAbilityMaterial> lstMaterial;
  int selectedID_ = 0;
};
