#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "net/ReadArray.h"

namespace Net {

/// What another user's created player has learnt. The messages about lineups and friendly matches contain it.
struct MyPlayerGrowth {
  static MyPlayerGrowth Read(PacketRead& in) {
    MyPlayerGrowth growth;
    for (auto& learnt : growth.positions) learnt = {in.ReadByte(), in.ReadByte()};
    for (auto& pitch : growth.pitches) {
      pitch = {in.ReadByte(), {in.ReadInt16(), in.ReadInt16(), in.ReadInt16(), in.ReadInt16()}};
    }
    growth.stats = ReadArray<uint8_t, ToInt(PlayerAddStat::Max)>(in);
    return growth;
  }

  /// Call this before `MyPlayerBase::Fill`, which calculates the stats from what the player has learnt.
  void ApplySkills(MyPlayerBase& player) const {
    player.positionGrowStat = positions;
    player.pitchGrowStat = pitches;
  }

  void ApplyStats(PlayerBase& card) const {
    for (int i = 0; i < Count(stats); ++i) {
      if (stats[i] > 0) card.growStatus().Set(PlayerAddStat(i), stats[i]);
    }
  }

  std::array<MyPlayerPositionAddStat, kPositionCount> positions;
  PitchSlots pitches;
  std::array<uint8_t, ToInt(PlayerAddStat::Max)> stats{};
};

}  // namespace Net
