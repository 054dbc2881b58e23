#pragma once

#include "cards/tables/PowerRankingData.h"

class PlayerBase;
class Roster;
struct LineupSlot;
namespace Match {
class TeamInfo;
}

/// How strong a team is: its power; a missing roster or team has 0.
namespace Manage::Utility {

// A team's power leaves out the bench.
int GetLineupPower(const std::vector<LineupSlot>& lineup);
int GetBatterPower(const std::vector<Ptr<PlayerBase>>& batterLineup);
int GetPitcherPower(const std::vector<Ptr<PlayerBase>>& pitcherLineup);
int GetBatterPower(int rosterNo, bool isWithDH);
int GetPitcherPower(int rosterNo);
int GetTeamPower(int rosterNo, bool isWithDH);
int GetTeamPower(const Roster& roster, bool isWithDH);
int GetBatterPower(const Match::TeamInfo* teamInfo);
int GetPitcherPower(const Match::TeamInfo* teamInfo);
int GetTeamPower(const Match::TeamInfo* teamInfo);

/// Reports the roster's power to the server if it has changed since the last report. With `showsChange`, shows the
/// change to the user, too.
void TeamPowerChange(int rosterNo, bool showsChange);

std::string GetString_PowerGrade(PowerRankingType type, int power);
Color GetColor_PowerGrade(PowerRankingGrade grade);

bool IsValidRoster(int roster);
/// Whether the user has the second roster.
bool isRosterAdd();
/// The other roster's number; `curRoster` if the user does not have the other one.
int GetChangeRoster(int curRoster);

}  // namespace Manage::Utility
