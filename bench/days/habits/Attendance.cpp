#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "economy/ads/AdMessages.h"
#include "social/attendance/AttendanceMessages.h"

using namespace Net::GProtocol;

namespace {

/// Takes the gifts that users get for each day on which they play. The server refuses a gift on days that have none.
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

/// Takes the gifts of events, and watches the adverts that some days ask for.
void TakeEventGifts(Fan& fan) {
  uint8_t count = 0;
  Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Complete, ADCategory::Attendance_7Days);
  Fan::Must(OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY());
  PacketRead weekly = fan.Await(PROTOCOL_TYPE::A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY);
  OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(weekly, count);
  Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Complete, ADCategory::Attendance_14Days);
  Fan::Must(OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY());
  PacketRead period = fan.Await(PROTOCOL_TYPE::A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY);
  OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(period, count);
}

const Habit kAttendance(Habit::Claim, &TakeDailyGifts);
const Habit kEvents(Habit::Claim, &TakeEventGifts);

}  // namespace
