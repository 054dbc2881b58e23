#pragma once

#include "cards/staff/StaffTypes.h"

class PlayerBase;
class StaffBase;
namespace Match {
class TeamInfo;
}

/// What staff do for a team, and the texts and orders of their cards.
namespace Staff::StaffUtility {

/// Sets what the staff add to the team's players. A coach counts only if he shares the manager's play style.
void ApplyStaff(const Match::TeamInfo& teamInfo);
/// Adds the staff member's stats to the player's, if they share a play style.
void ApplyStaff(const StaffBase& staff, PlayerBase& player);
/// Looks at one club's staff cards in the user's rosters, and returns the one with the strongest effect of that type;
/// null if there is none.
Ptr<StaffBase> GetTeamEffStaff(TeamEffectType type, int teamNo);

// These are empty for an unknown position, or without a card.
std::string GetPosition(Position pos);
std::string GetStatDesc(const Ptr<StaffBase>& staff);
/// The club on one line, the effect on the next; empty without an effect.
std::string GetTeamEffDesc(const Ptr<StaffBase>& staff);
/// The effect without the club.
std::string GetTeamEffDesc_Upgrade(const Ptr<StaffBase>& staff);
/// Says how many of the roster's players and other staff share the manager's style.
std::string GetSameStyleDesc(const StaffBase& manager, int rosterNo, bool isDH);

using StaffComparer = int(const Ptr<StaffBase>& left, const Ptr<StaffBase>& right);

// These put the lowest first, even `DesCompareByGrade`, despite its name.
StaffComparer CompareByStaffID, CompareByTeam, CompareByName, CompareByPosition, CompareByLocked, CompareByUniqueID;
StaffComparer DesCompareByGrade;
// These put the highest first, even `CompareByGrade` and `CompareByStyle`, despite their names.
StaffComparer DesCompareByName, DesCompareByUniqueID, CompareByGrade, CompareByStyle;
/// Puts cards in no roster first, then those in roster B, then those in roster A only.
StaffComparer CompareByRoster;

/// Compares by several orders in turn; a later one only decides if all earlier ones find the cards equal.
struct ListSort {
  int operator()(const Ptr<StaffBase>& left, const Ptr<StaffBase>& right) const;

  std::vector<StaffComparer*> lstSort;
};

}  // namespace Staff::StaffUtility
