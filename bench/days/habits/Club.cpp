#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "social/club/ClubManager.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/CreateMessages.h"
#include "social/club/donation/ClubDonateTBL.h"
#include "social/club/donation/DonateMessages.h"
#include "social/club/progress/AttendanceMessages.h"

using namespace Net::GProtocol;

namespace {

void CheckIn(Fan& fan) {
  if (!ClubManager::Inst().isJoin()) return;
  Fan::Must(OnSend_R_CLUB_ATTENDANCE_RECV());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_ATTENDANCE_RECV);
  Fan::Must(OnRecv_A_CLUB_ATTENDANCE_RECV(in));
}

/// Once he has reached the second level.
void FoundAClub(Fan& fan) {
  constexpr int kLevel = 2;
  const StandIn::User& user = fan.peers.user;
  if (user.clubKey != 0 || fan.kept().level < kLevel || user.gold < ClubDefineTBL::GetData(ClubDefine::Found_Gold))
    return;
  const auto& color = ClubEmblemBackColorTBL::Rows().front();
  Club::ClubBase club{.clubName = user.teamName, .description = user.teamName, .nationNO = user.nation};
  club.emblem = {.iconID = uint8_t(color.iconID), .designColorID = uint8_t(color.uID), .skinID = 1};
  Fan::Must(OnSend_R_CLUB_CREATE(club));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_CREATE);
  Fan::Must(OnRecv_A_CLUB_CREATE(in));
  fan.Used("club");
}

/// The smallest amount of gold.
void Donate(Fan& fan) {
  const ClubDonateData& amount = *ClubDonateTBL::GetMoneyData(ClubDonateTBL::kGold);
  if (fan.peers.user.clubKey == 0 || fan.peers.user.gold < amount.unit) return;
  Fan::Must(OnSend_R_CLUB_MONEY_DONATE(amount.unit, 0, amount.rewardValue2, amount.rewardValue1));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_MONEY_DONATION);
  Fan::Must(OnRecv_A_CLUB_MONEY_DONATE(in));
}

const Habit kCheckIn(Habit::Claim, &CheckIn);
const Habit kFounding(Habit::Open, &FoundAClub);
const Habit kDonation(Habit::Grow, &Donate);

}  // namespace
