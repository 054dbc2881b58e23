#include "social/club/create/CreateMessages.h"

#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "user/UserBase.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

namespace {

constexpr int64_t kUnchanged = -1;

auto Described(const Club::ClubBase& club) {
  return [&club](PacketWriter& out) {
    out.Write(club.clubName, club.description, club.emblem.emblemKey(), uint8_t(club.joinType),
              uint8_t(club.accessType), club.nationNO);
  };
}

}  // namespace

Result OnSend_R_CLUB_CREATE(const Club::ClubBase& club) { return Request(R_CLUB_CREATE, Described(club)); }

Result OnRecv_A_CLUB_CREATE(PacketRead& in) {
  if (Result result = Answer(R_CLUB_CREATE, in); !result.isOK()) return result;
  int clubKey;
  int64_t gold, cash;
  in.Into(clubKey, gold, cash);

  ClubManager& clubs = ClubManager::Inst();
  clubs.clubBase().clubKey = clubKey;
  clubs.clubBase().SetDefault();
  clubs.myMemberInfo->authLevel = ClubMemberLevel::Manager;
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  if (cash != kUnchanged) user.Cash_Change(cash);
  if (gold != kUnchanged) user.Point_Change(gold);
  Log::LogSystem::OnSend_ClubCreate_Log(clubKey);
  return Result::OK;
}

Result OnSend_R_CLUB_INFO_CHANGE(uint8_t memberLebel, const Club::ClubBase& club) {
  return Request(R_CLUB_INFO_CHANGE, memberLebel, Described(club));
}

Result OnRecv_A_CLUB_INFO_CHANGE(PacketRead& in, int& useCash, int& useMoney) {
  if (Result result = Answer(R_CLUB_INFO_CHANGE, in); !result.isOK()) return result;
  int usedOther, emblemKey;
  int64_t cash, gold, other;
  Club::ClubBase club = ClubManager::Inst().clubBase();
  in.Into(useCash, useMoney, usedOther, cash, gold, other, club.clubName, club.description, emblemKey);
  club.joinType = in.ReadEnum<Club::JoinType>();
  club.accessType = in.ReadEnum<Club::AccessType>();
  club.nationNO = in.ReadByte();
  if (emblemKey != 0) club.emblem.SetEmblemKey(emblemKey);

  ClubManager::Inst().clubBase() = club;
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  if (cash == kUnchanged) return Result::OK;
  user.Point_Change(gold);
  user.Cash_Change(cash);
  return Result::OK;
}

}  // namespace Net::GProtocol
