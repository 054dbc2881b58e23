#pragma once

#include "standin/Users.h"
#include "user/items/ItemUnit.h"

// How a club grows: by attendance, donations and missions.
namespace StandIn {

class Peers;
class Session;
struct Club;

struct ClubGain {
  int experience = 0, points = 0;
};

/// Gives the club experience and points, and counts the experience as that member's contribution. All members are told
/// when the club reaches a new level.
void Earn(Peers& peers, int clubKey, int userKey, ClubGain gain);
/// What an amount of gold or diamonds brings the club.
ClubGain WorthOf(int currency, int amount);
/// Records what a member donates, gives the club what it is worth, and tells the members.
ClubGain Donate(Peers& peers, int clubKey, int userKey, int gold, int cash);
/// Pays rewards: the club gets their experience and points, the user everything else.
ClubGain Receive(Session& session, const std::vector<ItemUnit>& rewards);
/// Works like `Receive`, but for rewards that no answer reports: the user's part comes by mail.
void ReceiveUntold(Session& session, const std::vector<ItemUnit>& rewards);
/// Writes the club's experience, what its members have contributed this week, and its points.
std::function<void(PacketWriter&)> TotalsOf(const Club& club);

bool HasAttended(const User& user);
/// The members who have checked in today; made-up ones do so at hours of their own.
std::vector<int> AttendedToday(const Users& users, int clubKey);
/// Mails the user the club's gifts for the day of their latest check-in. The more members check in on a day, the more
/// gifts each of them gets.
void SendAttendanceGifts(Session& session);

}  // namespace StandIn
