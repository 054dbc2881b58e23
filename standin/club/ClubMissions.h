#pragma once

#include "standin/Users.h"

struct MissionClubData;

// A member's own missions, which start over every day, and those of the whole club, which last a week.
namespace StandIn {

class Peers;
class Session;
struct Club;

/// How far the user has come with the mission today, at most up to its goal.
int CountToday(const User& user, const MissionClubData& mission);
/// How far all members have come together. What made-up members do grows with the time of the week.
int CountThisWeek(const Users& users, int clubKey, const MissionClubData& mission);
// True if the reward was received: by the member today, or by the club this week.
bool WasPaid(const User& user, int missionID);
bool WasPaid(const Club& club, int missionID);

/// Begins the user's new day and their club's new week, and pays what was completed before and not claimed.
void SettleClubMissions(Session& session);

/// How many rewards wait for the whole club.
int RewardsOfTheWeek(const Users& users, int clubKey);

/// Returns the numbers on the marks of the menu's buttons, by `NoticeType`. They count what a member can claim and the
/// requests to join that they may answer; for a user without a club, invitations.
std::map<int, int> ClubMarks(const Users& users, const User& user);
/// Sends the user `ClubMarks` on the game server, and on the club server how many rewards wait for the whole club.
void SendClubMarks(Peers& peers, int userKey);
/// Calls `SendClubMarks` for all members who may answer requests to join.
void SendMarksToOfficers(Peers& peers, int clubKey);

}  // namespace StandIn
