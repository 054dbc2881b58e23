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
/// How far all members together have come with the mission this week. The share of the made-up members grows by itself
/// as the week goes on.
int CountThisWeek(const Users& users, int clubKey, const MissionClubData& mission);
// True if the reward was received: by the member today, or by the club this week.
bool WasPaid(const User& user, int missionID);
bool WasPaid(const Club& club, int missionID);

/// Starts the missions over if a new day has begun for the user, or a new week for their club. Pays those that were
/// completed before that and not claimed.
void SettleClubMissions(Session& session);

/// How many rewards wait for the whole club.
int RewardsOfTheWeek(const Users& users, int clubKey);

/// Returns the numbers on the marks of the menu's buttons, by `NoticeType`. Members see how much they can claim, and
/// how many requests to join they may answer. A user without a club sees how many clubs have invited them.
std::map<int, int> ClubMarks(const Users& users, const User& user);
/// Sends the user `ClubMarks` on the game server, and on the club server how many rewards wait for the whole club.
void SendClubMarks(Peers& peers, int userKey);
/// Calls `SendClubMarks` for all members who may answer requests to join.
void SendMarksToOfficers(Peers& peers, int clubKey);

}  // namespace StandIn
