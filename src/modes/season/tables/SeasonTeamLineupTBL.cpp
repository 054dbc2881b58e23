#include "modes/season/tables/SeasonTeamLineupTBL.h"

#include "app/frame/Config.h"
#include "app/helpers/Debug.h"

TABLE(SeasonTeamLineupTBL)

static RowVisitor Into(SeasonTeamLineupTBL::Lineups& lineups) {
  return [&lineups](const Row& row) {
    lineups.Add(row.Int(0), {row.Int(0), row.Int(1), row.Text(2), row.Ints<9>(3, 2), row.Ints<9>(4, 2), row.Ints<6>(21),
                             row.Ints<5>(27), row.Ints<6>(32), row.Enum<PlayStyle>(38), row.Int(39), row.Int(40),
                             row.Int(41), row.Int(42), row.Int(43)});
  };
}

bool SeasonTeamLineupTBL::Load() {
  return ReadRows(Into(withDH)) &&
         (!Config::isWithoutDH || ReadTable("TBL", "SeasonTeamLineupNoneDhTBL", Into(withoutDH)));
}

const SeasonTeamLineupData* SeasonTeamLineupTBL::GetData(int nTeamUID, bool isWithDH) {
  const SeasonTeamLineupData* lineup = GetDicData(isWithDH).Find(nTeamUID);
  if (!lineup) Debug::LogErrorFormat("[TBL] {0} : team({1}) is not exists!", Inst().ToString(), nTeamUID);
  return lineup;
}
