#include "cards/rosters/LineupData.h"

#include "cards/PlayerBase.h"

namespace Match {

LineupData::LineupData(const PlayerBase& card)
    : playerID(card.playerID()),
      uniqueID(card.uniqueID),
      batter_idx(card.batterIndex),
      batter_pos(card.batterPosition),
      pitcher_idx(card.pitcherIndex),
      pitcher_pos(card.pitcherPosition) {}

bool LineupData::Equals(const LineupData& other) const {
  return batter_idx == other.batter_idx && batter_pos == other.batter_pos && pitcher_idx == other.pitcher_idx &&
         pitcher_pos == other.pitcher_pos;
}

void LineupData::SwapPlayer(LineupData& src, LineupData& dst) {
  SwapPitcher(src, dst);
  // A player who comes in for the starting pitcher is a reliever.
  if (src.pitcher_pos == PlayerPosition::SP) {
    dst.pitcher_pos = PlayerPosition::RP;
  } else {
    std::swap(src.pitcher_pos, dst.pitcher_pos);
  }
}

void LineupData::SwapPitcher(LineupData& src, LineupData& dst) {
  std::swap(src.batter_idx, dst.batter_idx);
  std::swap(src.batter_pos, dst.batter_pos);
  std::swap(src.pitcher_idx, dst.pitcher_idx);
}

Ptr<PlayerBase> CloneLineupInfo(const PlayerBase& orgPlayer, const PlayerBase& srcPlayer) {
  Ptr<PlayerBase> copy = orgPlayer.Clone();
  if (!copy) return nullptr;
  copy->batterPosition = srcPlayer.batterPosition;
  copy->batterIndex = srcPlayer.batterIndex;
  copy->pitcherPosition = srcPlayer.pitcherPosition;
  copy->pitcherIndex = srcPlayer.pitcherIndex;
  return copy;
}

}  // namespace Match
