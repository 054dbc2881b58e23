/*
 * Builds a club through the season's factory for computer teams, once the lineups for the wanted
 * DH rule are loaded.
 */
#include "tests/support/match/Teams.h"

#include "app/frame/Config.h"
#include "league/tables/TeamListTBL.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/teams/TeamFactory.h"
#include "tests/support/Tables.h"

Ptr<Match::TeamInfo> TestTeams::Club(int clubNo, Match::FieldType side, int starter, bool isWithDH) {
  LoadTables();
  if (SeasonTeamLineupTBL::GetDicData(isWithDH).empty()) {
    // The flag is changed for this load only; its old value returns afterwards, so the caller's
    // edition stays as it was.
    bool edition = std::exchange(Config::isWithoutDH, true);
    SeasonTeamLineupTBL::Inst().Initialize();
    Config::isWithoutDH = edition;
  }
  Ptr<Match::TeamInfo> team =
      TeamFactory::_Build_AITeam(TeamListTBL::GetDataFromTeamNO(clubNo)->teamID, starter, {}, isWithDH);
  team->fieldType = side;
  team->userCode = ToInt(side) + 1;
  return team;
}
