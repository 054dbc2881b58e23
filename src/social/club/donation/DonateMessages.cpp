#include "social/club/donation/DonateMessages.h"

#include "cards/records/RankingMaker.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "user/UserBase.h"

namespace Net::GProtocol {

Result OnSend_R_CLUB_MONEY_DONATE_INFO() { return Request(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION_INFO); }

Result OnRecv_A_CLUB_MONEY_DONATE_INFO(PacketRead& in, ClubDonateInfo& info, Club::Users::List& users) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION_INFO, in); !result.isOK()) return result;
  in.Into(info.clubMoney, info.clubExp, info.donateAccPoint, info.donateAccCash, info.donateDailyPoint,
          info.donateDailyCash);
  users = in.ReadList([&] {
    int userKey = in.ReadInt32();
    auto member = ClubManager::Inst().members().Find(userKey);
    auto donor = member ? MakePtr<Club::User>(*member) : MakePtr<Club::User>();
    donor->userKey = userKey;
    donor->donateMoney = in.ReadInt64();
    return donor;
  });
  std::ranges::stable_sort(users, std::greater(), &Club::User::donateMoney);
  RankingMaker ranking;
  for (const auto& donor : users) donor->rank = ranking.GetRanking(static_cast<float>(donor->donateMoney));
  std::ranges::stable_sort(users, {}, &Club::User::rank);
  return Result::OK;
}

Result OnSend_R_CLUB_MONEY_DONATE(int usePoint, int useCash, int changeCP, int changeExp) {
  return Request(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION, usePoint, useCash, changeCP, changeExp);
}

Result OnRecv_A_CLUB_MONEY_DONATE(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION, in); !result.isOK()) return result;
  int usedPoint, usedCash, rewardCP, rewardExp;
  int64_t gold, cash, clubPoint, clubExp, actionPoint;
  in.Into(usedPoint, usedCash, rewardCP, rewardExp, gold, cash, clubPoint, clubExp, actionPoint);

  // A negative total in the answer means that the value has not changed.
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  if (gold >= 0) user.Point_Change(gold);
  if (cash >= 0) user.Cash_Change(cash);
  if (!ClubManager::Inst().isJoin()) return Result::OK;
  Club::ClubBase& club = ClubManager::Inst().clubBase();
  if (clubPoint >= 0) club.SetClubPoint(clubPoint);
  if (clubExp >= 0) club.clubExp = clubExp;
  if (actionPoint >= 0) club.actionPoint = actionPoint;
  Log::LogSystem::OnSend_ClubDonation_Log(club.clubKey, rewardCP, rewardExp, club.clubPoint(), club.clubExp);
  return Result::OK;
}

Result OnSend_R_CLUB_LEVELUP(uint8_t clubLevel) { return Request(PROTOCOL_TYPE::R_CLUB_LEVEL_UP, clubLevel); }

Result OnRecv_A_CLUB_LEVELUP(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_LEVEL_UP, in); !result.isOK()) return result;
  uint8_t level = in.ReadByte();
  int memberLimit = in.ReadInt32();
  in.ReadInt32();
  ClubManager::Inst().clubBase().level = level;
  ClubManager::Inst().clubBase().maxMemberCnt = memberLimit;
  return Result::OK;
}

}  // namespace Net::GProtocol
