/*
 * Reads the clubs and picks them out by league, by division or by number.
 */
#include "league/tables/TeamGroupTBL.h"

TABLE(TeamGroupTBL)

TeamGroupData TeamGroupTBL::ReadRow(const Row& row) {
  // The values are matched to the fields by position, so a field added or moved in `TeamGroupData`
  // has to be added or moved here as well.
  return {row.Int(0), row.Int(1),      row.Int(2),      row.Int(3),  row.Int(4),  row.Int(5),  row.Int(6),
          row.Int(7), row.Int(8) == 1, row.Int(9) == 1, row.Int(10), row.Int(11), row.Int(12), row.Text(13)};
}

// The leagues come in the order in which they first appear in the rows; 0 and below count as no
// league.
std::vector<int> TeamGroupTBL::GetLeagueIDs() {
  std::vector<int> leagues;
  for (const TeamGroupData& team : Rows()) {
    if (team.teamLeague > 0 && !Contains(leagues, team.teamLeague)) leagues.push_back(team.teamLeague);
  }
  return leagues;
}

TeamGroupTBL::Teams TeamGroupTBL::GetTeamListByLeague(int league) {
  return league == 1 || league == 2 ? FindRows(&TeamGroupData::teamLeague, league) : Teams{};
}

// The league is not checked here, so league 0 finds the teams that have none.
TeamGroupTBL::Teams TeamGroupTBL::GetTeamListByLeagueDivision(int league, int division) {
  return FindRows([&](const auto& team) { return team.teamLeague == league && team.teamDivision == division; });
}

TeamGroupTBL::Teams TeamGroupTBL::GetTeamData() {
  return FindRows([](const auto& team) { return team.teamGroupNo <= kLastClubNo; });
}
