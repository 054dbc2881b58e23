#pragma once

#include "economy/items/ItemUnit.h"
#include "standin/Users.h"

// How a club grows: by attendance, donations and missions.
namespace StandIn {

class Peers;
class Session;
struct Club;

struct ClubGain {
  int experience = 0, points = 0;
};

/// For the club, and that member's own contribution. All members hear of a new level.
void Earn(Peers& peers, int clubKey, int userKey, ClubGain gain);
/// What an amount of gold or diamonds brings the club.
ClubGain WorthOf(int currency, int amount);
/// Books what a member gives, and tells the others.
ClubGain Donate(Peers& peers, int clubKey, int userKey, int gold, int cash);
/// The club takes its experience and points, the user all else.
ClubGain Receive(Session& session, const std::vector<ItemUnit>& rewards);
/// The same for what no answer tells: the user's part comes by mail.
void ReceiveUntold(Session& session, const std::vector<ItemUnit>& rewards);
/// The club's experience, its week's contributions and its points.
std::function<void(PacketWriter&)> TotalsOf(const Club& club);

bool HasAttended(const User& user);
/// Made-up members come at their own hours.
std::vector<int> AttendedToday(const Users& users, int clubKey);
/// By mail, to a member who has checked in: what so many members bring to everybody, that day's last ones, too.
void SendAttendanceGifts(Session& session);

}  // namespace StandIn
