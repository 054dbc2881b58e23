#include "team/create/TeamCreateListTBL.h"

TABLE(TeamCreateListTBL)

TeamCreateData TeamCreateListTBL::ReadRow(const Row& row) {
  return {row.Int(0),      row.Int(1),      row.Int(2), row.Int(3), row.StringId(4), row.StringId(5),
          row.StringId(6), row.StringId(7), row.Int(8), row.Int(9), row.Int(10),     row.Text(11)};
}

bool TeamCreateListTBL::Load() {
  bool loaded = ListTable::Load();
  Sort(*lstData, [](const auto& left, const auto& right) { return Compare(left.align, right.align); });
  return loaded;
}

const TeamCreateData* TeamCreateListTBL::GetData(int teamNo) {
  const TeamCreateData* club = FindRow(&TeamCreateData::teamNo, teamNo);
  if (!club) Log::Error("[TBL] {0} : team({1}) is not exists!", Inst().ToString(), teamNo);
  return club;
}
