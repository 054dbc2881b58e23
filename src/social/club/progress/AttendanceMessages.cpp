#include "social/club/progress/AttendanceMessages.h"

#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "social/club/progress/ClubTotals.h"
#include "user/Balances.h"

namespace Net::GProtocol {

Result OnSend_R_CLUB_ATTENDANCE_RECV() { return Request(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_RECV); }

Result OnRecv_A_CLUB_ATTENDANCE_RECV(PacketRead& in) {
  Result result = Answer(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_RECV, in);
  if (!result.isOK() && result != ClubAttendanceRefusal::HadIt) return result;
  uint8_t month = in.ReadByte(), day = in.ReadByte();
  uint8_t attended;
  int giftID, giftCount, rewardExp, rewardCP;
  in.Into(attended, giftID, giftCount, rewardExp, rewardCP);
  ClubTotals totals;
  Balances balances;
  if (result.isOK()) {
    totals = ClubTotals::Read(in);
    balances = Balances::Read(in);
  }

  Club::DailyCheck& check = ClubManager::Inst().dailyCheck;
  check.month = month;
  check.day = day;
  check.Apply();
  if (!result.isOK()) return result;
  totals.Apply();
  balances.Apply();
  Log::LogSystem::OnSend_ClubAttendance_Log(ClubManager::Inst().clubBase().clubKey, rewardCP, rewardExp,
                                            totals.clubPoint, totals.clubExp);
  return result;
}

Result OnSend_R_CLUB_ATTENDANCE_INFO() { return Request(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_INFO); }

Result OnRecv_A_CLUB_ATTENDANCE_INFO(PacketRead& in, std::vector<int>& userKeys) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_INFO, in); !result.isOK()) return result;
  in.ReadInt32();
  userKeys = in.ReadList([&] {
    int userKey = in.ReadInt32();
    in.ReadString();  // The team's name, which the list of members has, too.
    return userKey;
  });
  return Result::OK;
}

}  // namespace Net::GProtocol
