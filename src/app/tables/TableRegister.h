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
/// What the start-up loads: every group but that of the club occupation mode.
void RegisterAll();

std::string FileOf(std::string_view name);
/// Tables with a `TABLE` line that no group lists, and that would therefore never load.
std::vector<std::string> Unlisted();

}  // namespace TableRegister
