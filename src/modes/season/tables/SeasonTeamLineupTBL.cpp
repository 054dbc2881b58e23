/*
 * Loads club lineups into one map or two, keyed by team id, and looks a club up in the map that
 * fits the match.
 */
#include "modes/season/tables/SeasonTeamLineupTBL.h"

#include "app/frame/Config.h"
#include "app/helpers/Debug.h"

TABLE(SeasonTeamLineupTBL)

SeasonTeamLineupData SeasonTeamLineupData::ReadPlayers(const Row& row) {
  // Batters and their positions alternate: ids are in cells 3, 5, up to 19, positions in 4, 6, up
  // to 20.
  return {row.Int(0),        row.Int(1),      row.Text(2),     row.Ints<9>(3, 2),
          row.Ints<9>(4, 2), row.Ints<6>(21), row.Ints<5>(27), row.Ints<6>(32)};
}

// The visitor keeps a reference to the map, which must outlive the reading.
static RowVisitor Into(SeasonTeamLineupTBL::Lineups& lineups) {
  return [&lineups](const Row& row) {
    auto lineup = SeasonTeamLineupData::ReadPlayers(row);
    lineup.teamPlayStyle = row.Enum<PlayStyle>(38);
    lineup.manager = row.Int(39);
    lineup.coach_Pitcher = row.Int(40);
    lineup.coach_Batter = row.Int(41);
    lineup.badgeBonusStatBatter = row.Int(42);
    lineup.badgeBonusStatPitcher = row.Int(43);
    lineups.Add(lineup.teamID, lineup);
  };
}

bool SeasonTeamLineupTBL::Load() {
  // When isWithoutDH is off, the second map stays empty and lookups in it log an error and return
  // null.
  return ReadRows(Into(withDH)) &&
         (!Config::isWithoutDH || ReadTable("TBL", "SeasonTeamLineupNoneDhTBL", Into(withoutDH)));
}

const SeasonTeamLineupData* SeasonTeamLineupTBL::GetData(int nTeamUID, bool isWithDH) {
  const SeasonTeamLineupData* lineup = GetDicData(isWithDH).Find(nTeamUID);
  if (!lineup) Debug::LogErrorFormat("[TBL] {0} : team({1}) is not exists!", Inst().ToString(), nTeamUID);
  return lineup;
}
