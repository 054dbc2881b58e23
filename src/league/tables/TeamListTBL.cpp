/*
 * Keeps an index from team number to team id beside the rows, so that a club's row can be found by
 * its number. The index is filled and cleared together with the rows.
 */
#include "league/tables/TeamListTBL.h"

TABLE(TeamListTBL)

TeamListData TeamListTBL::ReadRow(const Row& row) {
  // The home columns come before the away columns, so each pair is swapped here.
  return {row.Int(0),
          row.Int(1),
          row.Text(2),
          row.Text(3),
          {row.Text(5), row.Text(4)},
          {row.Int(7), row.Int(6)},
          row.Text(8),
          row.Int(9),
          {row.Text(10), row.Text(11), row.Text(12), row.Text(13), row.Text(14)},
          row.Text(15),
          row.Text(16),
          row.Text(17),
          row.Text(18),
          row.Text(19),
          row.Text(20),
          row.Int(21),
          row.Int(22),
          row.Int(23),
          row.Int(24)};
}

void TeamListTBL::Add(TeamListData&& data) {
  // Both numbers are copied first because the next line moves `data` away.
  int teamNo = data.teamNo, teamID = data.teamID;
  KeyedTable::Add(std::move(data));
  // Ids 12, 15 and 13 for one club leave 15, whatever their order.
  dicTeamNo.Set(teamNo, std::max(teamID, dicTeamNo.Get(teamNo, teamID)));
}

void TeamListTBL::Destroy() {
  KeyedTable::Destroy();
  dicTeamNo.Clear();
}

const TeamListData* TeamListTBL::GetDataFromTeamNO(int teamNo) {
  const int* teamID = Inst().dicTeamNo.Find(teamNo);
  return teamID ? Find(*teamID) : nullptr;
}
