#pragma once

#include "team/staff/StaffTypes.h"

class StaffBase;
namespace Match {
class TeamInfo;
}

/// The texts of staff cards; no card gives the empty text.
namespace Staff::StaffUtility {

std::string GetPosition(Position pos);
std::string GetStatDesc(const Ptr<StaffBase>& staff);
/// The club on one line, the effect on the next; empty without an effect.
std::string GetTeamEffDesc(const Ptr<StaffBase>& staff);
/// The effect alone.
std::string GetTeamEffDesc_Upgrade(const Ptr<StaffBase>& staff);
/// Of the staff in the user's rosters, the one of that club with the strongest such effect.
Ptr<StaffBase> GetTeamEffStaff(TeamEffectType type, int teamNo);
// Partial: the staff of a match team does not act yet.
inline void ApplyStaff(const Match::TeamInfo&) {}

}  // namespace Staff::StaffUtility
