#pragma once

#include "net/Result.h"

class PacketRead;

// The daily check-in to the club.
namespace Net::GProtocol {

enum class ClubAttendanceRefusal : uint8_t { InNoClub = 1, HadIt };
Result OnSend_R_CLUB_ATTENDANCE_RECV();
/// `HadIt` means that the user has already checked in today; the answer has the date and its gift all the same.
Result OnRecv_A_CLUB_ATTENDANCE_RECV(PacketRead& in);
Result OnSend_R_CLUB_ATTENDANCE_INFO();
/// Returns the keys of the members who have checked in today.
Result OnRecv_A_CLUB_ATTENDANCE_INFO(PacketRead& in, std::vector<int>& userKeys);

}  // namespace Net::GProtocol
