#pragma once

#include "team/staff/StaffTypes.h"

class PlayerBase;
class StaffBase;
namespace Match {
class TeamInfo;
}

/// What staff do for a team, and the texts and orders of their cards.
namespace Staff::StaffUtility {

/// Fills the staff layer of every card of the team. A coach counts only beside a manager of his own style.
void ApplyStaff(const Match::TeamInfo& teamInfo);
/// Adds his stats to a player of his own style.
void ApplyStaff(const StaffBase& staff, PlayerBase& player);
/// Of the staff in the user's rosters, the one of that club with the strongest such effect.
Ptr<StaffBase> GetTeamEffStaff(TeamEffectType type, int teamNo);

// No card gives the empty text.
std::string GetPosition(Position pos);
std::string GetStatDesc(const Ptr<StaffBase>& staff);
/// The club on one line, the effect on the next; empty without an effect.
std::string GetTeamEffDesc(const Ptr<StaffBase>& staff);
/// The effect alone.
std::string GetTeamEffDesc_Upgrade(const Ptr<StaffBase>& staff);
/// How many of the roster's other members share the manager's style.
std::string GetSameStyleDesc(const StaffBase& manager, int rosterNo, bool isDH);

using StaffComparer = int(const Ptr<StaffBase>& left, const Ptr<StaffBase>& right);

// Low first.
StaffComparer CompareByStaffID, CompareByTeam, CompareByName, CompareByPosition, CompareByLocked, CompareByUniqueID;
StaffComparer DesCompareByGrade;
// High first.
StaffComparer DesCompareByName, DesCompareByUniqueID, CompareByGrade, CompareByStyle;
/// No roster, then roster B, then only roster A.
StaffComparer CompareByRoster;

/// The first of several comparers that tells two cards apart.
struct ListSort {
  int operator()(const Ptr<StaffBase>& left, const Ptr<StaffBase>& right) const;

  std::vector<StaffComparer*> lstSort;
};

}  // namespace Staff::StaffUtility
