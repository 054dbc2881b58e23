/*
 * Reads the nations, finds them by id or continent, and can change one nation's name and flag in
 * the loaded table.
 */
#include "league/tables/TeamCreateNationTBL.h"

TABLE(TeamCreateNationTBL)

TeamNationData TeamCreateNationTBL::ReadRow(const Row& row) {
  return {.nationID = row.Int(0),
          .eContinent = row.Enum<TeamNationData::continent>(1),
          .nationName = row.StringId(2),
          .iconName = row.Text(3),
          .align = row.Int(4)};
}

// Unlike a plain `Find`, an unknown id leaves an error in the log; the result is null either way.
const TeamNationData* TeamCreateNationTBL::GetTeamNationData(int nationID) {
  const TeamNationData* nation = Find(nationID);
  if (!nation) Log::Error("[TBL] {0} : nationID.id({1}) is not exists!", Inst().ToString(), nationID);
  return nation;
}

std::vector<const TeamNationData*> TeamCreateNationTBL::GetTeamNationBycontinent(TeamNationData::continent continent) {
  auto nations = FindRows(&TeamNationData::eContinent, continent);
  Sort(nations, [](auto* a, auto* b) { return Compare(a->align, b->align); });
  return nations;
}

// The row is changed in place, so pointers to it that were handed out earlier show the new name
// too. With 1234 as the string id, the icon becomes "1234" and the small one "S_1234". An unknown
// nation is ignored without a log line.
void TeamCreateNationTBL::RefreshTaiwanIP(int nationID, int nameStringID) {
  TeamNationData* nation = FindIf(*Inst().lstData, [&](const auto& row) { return row.nationID == nationID; });
  if (!nation) return;
  nation->nationName = {nameStringID};
  nation->iconName = std::to_string(nameStringID);
}
