/*
 * Stores forced stats and position values for each side separately, so the same player can have
 * different ones at home and away. Getters answer with a default for players who were never set.
 */
#include "match/core/ForceData.h"

#include "cards/tables/PlayerTBL.h"

namespace Match {

void StatForceData::SetStat(int playerID, PlayerAddStat stat, int value, bool bAway) {
  if (playerID < 1) return;
  auto& side = bAway ? awayStatData : homeStatData;
  if (!side.Contains(playerID)) {
    // The first forced stat also copies the player's table values; otherwise his other stats would
    // read as 0. Later calls change just the one stat.
    const PlayerData* row = PlayerTBL::GetData(playerID);
    StatUnit& stats = side.Add(playerID, row ? StatUnit::Build(*row) : StatUnit());
    if (row) stats.Add(row->batterStat, row->pitcherStat, row->pitchStat);
  }
  side[playerID].Set(stat, value);
}

int StatForceData::GetStat(int playerID, PlayerAddStat stat, bool bAway) const {
  const StatUnit* stats = (bAway ? awayStatData : homeStatData).Find(playerID);
  return stats ? stats->Get(stat) : 0;
}

void StatForceData::SetPosition(int playerID, bool bAway, const PositionValues& position) {
  auto& side = bAway ? awayPosition : homePosition;
  if (playerID > 0 && !side.Contains(playerID)) side.Add(playerID, position);
}

int StatForceData::GetPosition(int playerID, PlayerPosition position, bool bAway) const {
  const PositionValues* values = (bAway ? awayPosition : homePosition).Find(playerID);
  // A position outside the list also gives -1.
  return values && HasIndex(*values, position) ? At(*values, position) : -1;
}

}  // namespace Match
