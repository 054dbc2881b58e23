#pragma once

#include "net/PacketRead.h"
#include "social/club/ClubManager.h"

namespace Net {

/// A club's experience, its activity points and the points that it can spend, in the order in which most answers carry
/// them.
struct ClubTotals {
  static ClubTotals Read(PacketRead& in) { return {in.ReadInt64(), in.ReadInt64(), in.ReadInt64()}; }

  /// Does nothing if the user has left their club meanwhile.
  void Apply() const {
    if (!ClubManager::Inst().isJoin()) return;
    Club::ClubBase& club = ClubManager::Inst().clubBase();
    club.clubExp = clubExp;
    club.actionPoint = actionPoint;
    club.SetClubPoint(clubPoint);
  }

  int64_t clubExp = 0, actionPoint = 0, clubPoint = 0;
};

}  // namespace Net
