#pragma once

#include "net/Result.h"

class PacketRead;

// The daily check-in to the club.
namespace Net::GProtocol {

enum class ClubAttendanceRefusal : uint8_t { InNoClub = 1, HadIt };
Result OnSend_R_CLUB_ATTENDANCE_RECV();
/// With `HadIt` the date and its gift come all the same.
Result OnRecv_A_CLUB_ATTENDANCE_RECV(PacketRead& in);
Result OnSend_R_CLUB_ATTENDANCE_INFO();
/// Gives the keys of those who have checked in today.
Result OnRecv_A_CLUB_ATTENDANCE_INFO(PacketRead& in, std::vector<int>& userKeys);

}  // namespace Net::GProtocol
