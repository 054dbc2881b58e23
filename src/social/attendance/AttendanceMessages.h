#pragma once

#include "net/Result.h"
#include "social/attendance/DailyData.h"

class PacketRead;

// The start of a day, and the claims of its attendance gifts.
namespace Net::GProtocol {

/// Tells the server the strength of the user's two rosters; it answers with the state of the day.
Result OnSend_N_DAILY_UPDATE();
Result OnRecv_E_DAILY_UPDATE(PacketRead& in, bool& isNewDay);
/// Tells the server that the user has seen what the day's first login shows.
Result OnSend_N_DAILY_FIRST_LOGIN();
Result OnSend_R_ATTENDANCE_INFO();
Result OnRecv_A_ATTENDANCE_INFO(PacketRead& in);

// These answers apply the money; the caller marks the day as attended.
Result OnSend_R_DAILY_UPDATE_ATTENDANCE();
Result OnRecv_A_DAILY_UPDATE_ATTENDANCE(PacketRead& in, uint8_t& attendanceCnt, std::vector<DailyReward>& lstReward);
Result OnSend_R_DAILY_UPDATE_COMEBACK();
Result OnRecv_A_DAILY_UPDATE_COMEBACK(PacketRead& in, uint8_t& attendanceCnt, DailyReward& reward);
Result OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE();
Result OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(PacketRead& in, std::vector<DailyReward>& lstReward);
Result OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY();
Result OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(PacketRead& in, uint8_t& attendanceCnt);
Result OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY();
Result OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(PacketRead& in, uint8_t& attendanceCnt);

}  // namespace Net::GProtocol
