#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "social/attendance/AttendanceMessages.h"

using namespace Net::GProtocol;

namespace {

/// Refused on days for which a board has no gift.
void TakeDailyGifts(Fan& fan) {
  uint8_t count = 0;
  DailyReward gift;
  std::vector<DailyReward> gifts;
  Fan::Must(OnSend_R_DAILY_UPDATE_ATTENDANCE());
  PacketRead calendar = fan.Await(PROTOCOL_TYPE::A_DAILY_UPDATE_ATTENDANCE);
  OnRecv_A_DAILY_UPDATE_ATTENDANCE(calendar, count, gifts);
  Fan::Must(OnSend_R_DAILY_UPDATE_COMEBACK());
  PacketRead programme = fan.Await(PROTOCOL_TYPE::A_DAILY_UPDATE_COMEBACK);
  OnRecv_A_DAILY_UPDATE_COMEBACK(programme, count, gift);
  Fan::Must(OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE());
  PacketRead logins = fan.Await(PROTOCOL_TYPE::A_DAILY_UPDATE_ACCUMULATE_ATTENDANCE);
  Fan::Must(OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(logins, gifts));
}

const Habit kAttendance(Habit::Claim, &TakeDailyGifts);

}  // namespace
