#pragma once

#include "net/Result.h"
#include "user/daily/DailyData.h"

class PacketRead;

// Messages that begin a new day, and those that claim its attendance gifts.
namespace Net::GProtocol {

/// Asks for the user's attendance and today's offers, which `E_DAILY_UPDATE` brings. Also tells the server how strong
/// the players of the user's rosters A and B are on average.
Result OnSend_N_DAILY_UPDATE();
Result OnRecv_E_DAILY_UPDATE(PacketRead& in, bool& isNewDay);
/// Tells the server that the user has seen the screens that open at the day's first login.
Result OnSend_N_DAILY_FIRST_LOGIN();
Result OnSend_R_ATTENDANCE_INFO();
Result OnRecv_A_ATTENDANCE_INFO(PacketRead& in);

// Reading one of these answers updates the user's money, but doesn't mark the day as attended: the caller does that.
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
