#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsTypes.h"
#include "net/NetworkManager.h"
#include "net/Packet.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/buffs/BuffMessages.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/CreateMessages.h"
#include "social/club/donation/ClubDonateTBL.h"
#include "social/club/donation/DonateMessages.h"
#include "social/club/progress/AttendanceMessages.h"
#include "social/club/progress/ClubMissionMessages.h"
#include "standin/shop/Catalogue.h"

using namespace Net::GProtocol;

namespace {

void CheckIn(Fan& fan) {
  if (!ClubManager::Inst().isJoin()) return;
  Fan::Must(OnSend_R_CLUB_ATTENDANCE_RECV());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_ATTENDANCE_RECV);
  Fan::Must(OnRecv_A_CLUB_ATTENDANCE_RECV(in));
}

/// Connects to the club server, as the client does after every login.
void EnterClubServer(Fan& fan) {
  Fan::Must(OnSend_R_CLUB_CONNECT());
  auto isRegistered = [&] {
    fan.Settle();
    return NetworkManager::Inst().IsConnected(SERVER_TYPE::CSERVER) &&
           !Packet::IsLock(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN);
  };
  fan.Until(isRegistered, "the club's server");
  Fan::Must(OnSend_R_CLUB_MYCLUB_INFO());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_MYCLUB_INFO);
  Fan::Must(OnRecv_A_CLUB_MYCLUB_INFO(in));
}

/// Founds a club once the fan has reached the second level.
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
  EnterClubServer(fan);
  fan.Used("club");
}

/// Donates the smallest amount of gold.
void Donate(Fan& fan) {
  const ClubDonateData& amount = *ClubDonateTBL::GetMoneyData(ClubDonateTBL::kGold);
  if (fan.peers.user.gold < amount.unit) return;
  Fan::Must(OnSend_R_CLUB_MONEY_DONATE(amount.unit, 0, amount.rewardValue2, amount.rewardValue1));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_MONEY_DONATION);
  Fan::Must(OnRecv_A_CLUB_MONEY_DONATE(in));
}

/// Claims the fan's own missions of the day, and the club's of the week.
void ClaimClubMissions(Fan& fan) {
  using enum Club::Mission::ClubMissionType;
  Fan::Must(OnSend_R_CLUB_MISSION_INFO());
  PacketRead info = fan.Await(PROTOCOL_TYPE::A_CLUB_MISSION_INFO);
  Fan::Must(OnRecv_A_CLUB_MISSION_INFO(info));
  const Club::Mission& missions = ClubManager::Inst().mission;
  std::vector<ItemUnit> rewards;
  if (std::vector<int> done = missions.GetClearReward(Daily); !done.empty()) {
    Fan::Must(OnSend_R_CLUB_MISSION_REWARD(done));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_MISSION_REWARD);
    Fan::Must(OnResv_A_CLUB_MISSION_REWARD(in, rewards));
  }
  if (std::vector<int> done = missions.GetClearReward(Weekly); !done.empty()) {
    Fan::Must(OnSend_R_CLUB_WEEKLY_MISSION_REWARD(done));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_CLUB_WEEKLY_MISSION_REWARD);
    Fan::Must(OnResv_A_CLUB_WEEKLY_MISSION_REWARD(in, rewards));
  }
}

/// Puts up the buff that brings more gold for season wins, every evening for the next day.
void PutUpBuff(Fan& fan) {
  constexpr int kProduct = 1101, kBuff = 1, kSlot = 0;
  const ClubManager& club = ClubManager::Inst();
  if (club.userClub.clubBase.clubPoint() < StandIn::FindGoods(kProduct)->price) return;
  Fan::Must(OnSend_R_SHOP_LIST(GoodsCategory::Club));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_SHOP_LIST);
  Fan::Must(OnRecv_A_SHOP_LIST(in));
  fan.Buy(kProduct);
  Fan::Must(OnSend_R_CLUB_BUFF_CHANGE_CONFIRM(uint8_t(club.myMemberInfo->authLevel), kSlot, kBuff, 1));
  fan.Settle();
  if (club.userClub.buffs.buffSlot[kSlot].buffID != kBuff) throw GameError("the club has no buff");
  fan.Used("club buff");
}

void CareForClub(Fan& fan) {
  if (fan.peers.user.clubKey == 0) return;
  Donate(fan);
  ClaimClubMissions(fan);
  PutUpBuff(fan);
}

const Habit kCheckIn(Habit::Claim, &CheckIn);
const Habit kFounding(Habit::Open, &FoundAClub);
const Habit kClub(Habit::Grow, &CareForClub);

}  // namespace
