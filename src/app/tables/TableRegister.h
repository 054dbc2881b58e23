#pragma once

/// Knows which tables the client loads, in which order and from which files.
namespace TableRegister {

enum class Group {
  OnMatchTBLs,
  OnTutorialTBLs,
  OnStringTBLs,
  OnCommonTBLs,
  OnChargeTBLs,
  OnMarketTBLs,
  OnRuleTBLs,
  OnPlayerDefineTBLs,
  OnManageTBLs,
  OnLegendTBLs,
  OnMonsterTBLs,
  OnADMOBTBLs,
  OnSeasonTBLs,
  OnVersusTBLs,
  OnTurnVersusTBLs,
  OnHomerunTBLs,
  OnChallengeTBLs,
  OnMissionTBLs,
  OnClubTBLs,
  OnUIContentsTBLs,
  OnStaffTBLs,
  OnAwakeningTBLs,
  OnPotentialTBLs,
  OnSingleTBLs,
  OnRegistExpandOverall,
  OnClubOccupyTBLs
};

/// Hands the tables of one group to the `TableManager`, as far as this program declares them with `TABLE`.
void Register(Group group);
/// Hands all tables that the start-up loads to the `TableManager`: first those of every group except
/// `OnClubOccupyTBLs`, then those that are in no group, in the order of their names.
void RegisterAll();

std::string FileOf(std::string_view name);

}  // namespace TableRegister
