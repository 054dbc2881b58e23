/*
 * Sends the attendance messages and turns the server's answers into user data, banners and reward
 * lists. The readers take a packet field by field, so the order of the reads is the packet's
 * layout and can't be changed on this side alone. Claims check the server's result first and
 * return a refusal before they read or store anything more. Rewards go to the caller or into the
 * event's data, while new balances are applied here.
 */
#include "social/attendance/AttendanceMessages.h"

#include "cards/rosters/RosterValue.h"
#include "economy/events/BannerManager.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// The user's state in the programme of gifts and missions for new and returning users.
struct Programme {
  static Programme Read(PacketRead& in) {
    Programme p;
    // The packet's order differs from that of the members below: `cleared` comes between `mission`
    // and `rewardsReceived`.
    in.Into(p.userCase, p.term, p.giftsReceived, p.mission, p.cleared, p.rewardsReceived, p.seconds);
    return p;
  }

  uint8_t userCase, term, giftsReceived, mission, rewardsReceived;
  int cleared, seconds;
};

// Braces evaluate their elements from left to right, so the item ID is read before the count.
// Function arguments in parentheses would have no such fixed order.
DailyReward ReadReward(PacketRead& in) { return {in.ReadInt32(), in.ReadInt32()}; }

std::vector<DailyReward> ReadRewards(PacketRead& in) {
  auto rewards = in.ReadList([&] { return ReadReward(in); });
  // Entries such as {120, 0} or {0, 3} grant nothing and are dropped, so the list can end up
  // empty.
  std::erase_if(rewards, [](DailyReward reward) { return reward.rewardItemID <= 0 || reward.rewardCnt <= 0; });
  return rewards;
}

// Shared by the two event claims. The rewards replace the event's former list instead of being
// added to it, and a refused claim leaves both the list and `attendanceCnt` as they were.
Result ReadEventClaim(PROTOCOL_TYPE request, PacketRead& in, uint8_t& attendanceCnt, EventDailyData::EventData& event) {
  if (Result result = Answer(request, in); !result.isOK()) return result;
  attendanceCnt = in.ReadByte();
  std::vector<DailyReward> rewards = ReadRewards(in);
  Balances::Read(in).Apply();
  event.lstReward = std::move(rewards);
  return Result::OK;
}

}  // namespace

Result OnSend_N_DAILY_UPDATE() {
  using Manage::Utility::GetLineupTotalOverall;
  // Each average travels as a single byte, which holds 0 to 255.
  return Notify(N_DAILY_UPDATE, uint8_t(GetLineupTotalOverall(1)), uint8_t(GetLineupTotalOverall(2)));
}

// Reads the packet to its end before it stores anything in the user's data. Banners, counters and
// event data are then updated each time, but the login calendar and the programme only when a new
// day has begun.
Result OnRecv_E_DAILY_UPDATE(PacketRead& in, bool& isNewDay) {
  bool resetsMileage;
  uint8_t month, maxCount, loginCount, weeklyAttended, periodAttended;
  int accumLogin, contiLogin, weeklyCount, periodCount;
  double weeklySeconds, periodSeconds, daysLeft;
  in.Into(isNewDay, month, maxCount, resetsMileage, loginCount);
  // Read even if the day isn't new, because the fields behind it would otherwise be read from the
  // wrong place.
  auto p = Programme::Read(in);
  in.Into(accumLogin, contiLogin, weeklyCount, weeklySeconds, periodCount, periodSeconds, daysLeft, weeklyAttended,
          periodAttended);
  auto banners = in.ReadList([&] {
    BannerSpacialData banner;
    // An unknown type does no harm, because banners are only looked up by their type.
    banner.type = BannerSpacialData::E_BANNER_TYPE(in.ReadByte());
    banner.titleName = in.ReadString();
    banner.expireTimer.Active(in.ReadInt32());
    banner.itemID = in.ReadInt32();
    return banner;
  });
  bool isFirstLogin = in.ReadByte() == 1;

  // The new list replaces the old one, even when it is empty.
  BannerManager::Inst().ClearSpacialBanner();
  for (const BannerSpacialData& banner : banners) BannerManager::Inst().Add(banner);
  UserBase& user = UserBase::Inst();
  user.isFirstLogin = isFirstLogin;
  // Fractions are cut off, not rounded: 6.9 days left become 6.
  user.dailyData.btRemainCnt = uint8_t(TruncToInt(daysLeft));
  user.dailyData.btAccumLogin = accumLogin;
  user.dailyData.btContiLogin = contiLogin;
  user.eventDailyData.ApplyWeeklyData(weeklyCount, TruncToInt(weeklySeconds), weeklyAttended == 1);
  user.eventDailyData.ApplyPeriodData(periodCount, TruncToInt(periodSeconds), periodAttended == 1);
  // An update within the same day stops here, so the calendar, the programme and the mileage stay
  // untouched.
  if (!isNewDay) return Result::OK;

  user.dailyData.SetLoginData(month, loginCount, maxCount);
  user.dailyData.isLoadDailyCheck = false;
  user.newDailyData.Apply(p.userCase, loginCount, p.seconds, p.giftsReceived, p.cleared, p.rewardsReceived, p.mission,
                          false, p.term);
  if (resetsMileage) user.Mileage_Change(0);
  return Result::OK;
}

Result OnSend_N_DAILY_FIRST_LOGIN() { return Notify(N_DAILY_FIRST_LOGIN); }

Result OnSend_R_ATTENDANCE_INFO() { return Request(R_ATTENDANCE_INFO); }

Result OnRecv_A_ATTENDANCE_INFO(PacketRead& in) {
  // Unlike the claims below, this answer yields no result to check, so the function always returns
  // OK.
  Answered(R_ATTENDANCE_INFO);
  auto p = Programme::Read(in);
  // This form of `Apply` takes no login count, because the answer brings none.
  UserBase::Inst().newDailyData.Apply(p.userCase, p.seconds, p.giftsReceived, p.cleared, p.rewardsReceived, p.mission,
                                      p.term);
  return Result::OK;
}

Result OnSend_R_DAILY_UPDATE_ATTENDANCE() { return Request(R_DAILY_UPDATE_ATTENDANCE); }

Result OnRecv_A_DAILY_UPDATE_ATTENDANCE(PacketRead& in, uint8_t& attendanceCnt, std::vector<DailyReward>& lstReward) {
  if (Result result = Answer(R_DAILY_UPDATE_ATTENDANCE, in); !result.isOK()) return result;
  attendanceCnt = in.ReadByte();
  // Two rewards follow without a list length, and the braces read them in order. An unused slot
  // has an item ID of 0 or less and is removed below, so {120, 5} and {0, 0} leave one reward.
  lstReward = {ReadReward(in), ReadReward(in)};
  std::erase_if(lstReward, [](DailyReward reward) { return reward.rewardItemID <= 0; });
  // The remaining count comes after the balances in the packet, so `Apply` waits until that has
  // been read, too.
  auto balances = Balances::Read(in);
  UserBase::Inst().dailyData.btRemainCnt = in.ReadByte();
  balances.Apply();
  return Result::OK;
}

Result OnSend_R_DAILY_UPDATE_COMEBACK() { return Request(R_DAILY_UPDATE_COMEBACK); }

// Brings a single reward, which goes to the caller as it was sent, without the filter that the
// lists pass through.
Result OnRecv_A_DAILY_UPDATE_COMEBACK(PacketRead& in, uint8_t& attendanceCnt, DailyReward& reward) {
  if (Result result = Answer(R_DAILY_UPDATE_COMEBACK, in); !result.isOK()) return result;
  attendanceCnt = in.ReadByte();
  reward = ReadReward(in);
  Balances::Read(in).Apply();
  return Result::OK;
}

Result OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE() { return Request(R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE); }

Result OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(PacketRead& in, std::vector<DailyReward>& lstReward) {
  if (Result result = Answer(R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE, in); !result.isOK()) return result;
  int accumLogin, contiLogin;
  in.Into(accumLogin, contiLogin);
  lstReward = ReadRewards(in);
  Balances::Read(in).Apply();
  // `DailyAccum_ContinuousUI::Adjust` finds today's cells by these two counts, so it must run
  // after this answer has been read.
  UserBase::Inst().dailyData.btAccumLogin = accumLogin;
  UserBase::Inst().dailyData.btContiLogin = contiLogin;
  return Result::OK;
}

Result OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY() { return Request(R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY); }

Result OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(PacketRead& in, uint8_t& attendanceCnt) {
  // The rewards end up in `weeklyData`, where the caller must look for them; only the count is
  // handed back directly.
  return ReadEventClaim(R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY, in, attendanceCnt,
                        UserBase::Inst().eventDailyData.weeklyData);
}

Result OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY() { return Request(R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY); }

Result OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(PacketRead& in, uint8_t& attendanceCnt) {
  // Works like the seven-day claim, but the rewards go into `periodData`.
  return ReadEventClaim(R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY, in, attendanceCnt,
                        UserBase::Inst().eventDailyData.periodData);
}

}  // namespace Net::GProtocol
