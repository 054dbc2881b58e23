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

/// Hands the tables of one group to the `TableManager`; names without a `TABLE` line in this program are passed over.
void Register(Group group);
/// Registers what the start-up loads: every group except that of the club occupation mode, then by name the tables that
/// no group lists.
void RegisterAll();

std::string FileOf(std::string_view name);

}  // namespace TableRegister
