#pragma once

#include "standin/Users.h"

struct MissionClubData;

// The missions of a member, which begin anew every day, and those of his whole club, which last a week.
namespace StandIn {

class Peers;
class Session;
struct Club;

/// How far he is today, up to the goal.
int CountToday(const User& user, const MissionClubData& mission);
/// What all members have done. The made-up ones go on by the clock.
int CountThisWeek(const Users& users, int clubKey, const MissionClubData& mission);
// Whether the reward was had: by the member today, by the club this week.
bool WasPaid(const User& user, int missionID);
bool WasPaid(const Club& club, int missionID);

/// Begins the user's day and his club's week, and pays what was completed in the last ones and not received.
void SettleClubMissions(Session& session);

/// How many rewards wait for the whole club.
int RewardsOfTheWeek(const Users& users, int clubKey);

/// By `NoticeType`: what waits for the user in his club, who asks to join it when he may decide, or that he is invited
/// to one.
std::map<int, int> ClubMarks(const Users& users, const User& user);
/// Tells him of these and of the club's own missions, wherever he is signed in.
void SendClubMarks(Peers& peers, int userKey);
/// The same for all who decide about requests to join.
void SendMarksToOfficers(Peers& peers, int clubKey);

}  // namespace StandIn
