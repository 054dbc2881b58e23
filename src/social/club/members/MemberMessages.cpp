#include "social/club/members/MemberMessages.h"

#include "cards/records/RankingMaker.h"
#include "cards/rosters/Roster.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/friends/FriendManager.h"
#include "team/roster/RosterUtility.h"
#include "user/UserBase.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

namespace {

/// Ranks the members by the experience that they have earned for the club, and sorts them, the lowest first. Among
/// equals, the longest-standing member comes last.
void RankByContribution(Club::Users::List& users) {
  std::ranges::stable_sort(users, {}, [](const auto& user) { return std::pair(-user->accExp, user->joinDate); });
  RankingMaker ranking;
  for (const auto& user : users) user->rank = ranking.GetRanking(static_cast<float>(user->accExp));
  std::ranges::reverse(users);
}

void TakeOwnMembers(const Club::Users::List& users) {
  ClubManager& clubs = ClubManager::Inst();
  clubs.members().lstUsers = users;
  clubs.online().Clear();
  clubs.clubBase().teampower = clubs.members().CalcAvgTeamPower();
  for (const auto& member : users) {
    if (member->isLogin) clubs.online().Add(member);
    if (member->userKey != UserBase::Inst().nUserKey()) continue;
    clubs.myMemberInfo = member;
    member->teamPower = Manage::Utility::GetTeamPower(Roster::defRosterNo, true);
  }
}

void RemoveMember(int userKey) {
  ClubManager& clubs = ClubManager::Inst();
  clubs.members().Remove(userKey);
  clubs.online().Remove(userKey);
  clubs.clubBase().curMemberCnt = clubs.members().length();
}

}  // namespace

Result OnSend_R_CLUB_MEMBER_LIST(int uID, bool isAwaited) {
  return RequestWith({.waiting = isAwaited}, R_CLUB_MEMBER_LIST, uID);
}

Result OnRecv_A_CLUB_MEMBER_LIST(PacketRead& in, MemberListInfo& listInfo) {
  if (Result result = Answer(R_CLUB_MEMBER_LIST, in); !result.isOK()) return result;
  listInfo.clubKey = in.ReadInt32();
  listInfo.users = in.ReadList([&] {
    auto user = MakePtr<Club::User>(Club::User{.clubKey = listInfo.clubKey,
                                               .userKey = in.ReadInt32(),
                                               .divisionNo = in.ReadByte(),
                                               .userName = in.ReadString(),
                                               .teamNO = in.ReadByte()});
    user->authLevel = in.ReadEnum<ClubMemberLevel>();
    in.Into(user->nationNO, user->accExp, user->weekEXP);
    user->joinDate = Club::Utility::GetLocalTime(in.ReadInt32());
    user->isLogin = in.ReadBoolean();
    user->SetLastLogin(in.ReadInt32());
    user->teamPower = in.ReadInt32();
    return user;
  });
  RankByContribution(listInfo.users);
  const ClubManager& clubs = ClubManager::Inst();
  if (clubs.isJoin() && clubs.userClub.clubBase.clubKey == listInfo.clubKey) TakeOwnMembers(listInfo.users);
  return Result::OK;
}

Result OnSend_R_CLUB_MEMBER_INFO(int userKey) { return Request(R_CLUB_MEMBER_INFO, userKey); }

Result OnRecv_A_CLUB_MEMBER_INFO(PacketRead& in, MemberWeeklyInfos& infos) {
  Result result = Answer(R_CLUB_MEMBER_INFO, in);
  if (result == MemberInfoRefusal::HasLeft) RemoveMember(in.ReadInt32());
  if (!result.isOK()) return result;

  int weekNo = in.ReadInt32();
  bool isFriend = in.ReadBoolean();
  int userKey = in.ReadInt32();
  // Skip these values: the client has them from the list of members.
  uint8_t division, teamNo, authLevel, nationNo;
  std::string name;
  int64_t accExp;
  int joined, lastLogin;
  in.Into(division, name, teamNo, authLevel, nationNo, accExp, joined, lastLogin);
  auto days = in.ReadList([&] {
    return MemberWeeklyInfo{
        .date = in.ReadInt32(), .weekNo = in.ReadInt32(), .accExp = in.ReadInt64(), .donate = in.ReadInt64()};
  });

  // The member may have ended the friendship since the friend list came.
  if (!isFriend) FriendManager::Inst().RemoveFriend(FriendType::Accept, userKey);
  if (Ptr<Club::User> member = ClubManager::Inst().members().Find(userKey)) {
    member->isFriend = isFriend;
    infos.user = member;
  }
  for (const MemberWeeklyInfo& day : days)
    (day.weekNo == weekNo ? infos.currWeeklyInfo : infos.prevWeeklyInfo).push_back(day);
  return result;
}

Result OnSend_R_CLUB_MEMBER_SYNC(bool isAwaited) { return RequestWith({.waiting = isAwaited}, R_CLUB_MEMBER_SYNC); }

Result OnRecv_A_CLUB_MEMBER_SYNC(PacketRead& in) {
  if (Result result = Answer(R_CLUB_MEMBER_SYNC, in); !result.isOK()) return result;
  auto ranks = in.ReadList([&] { return std::pair{in.ReadInt32(), in.ReadEnum<ClubMemberLevel>()}; });
  Club::Users& members = ClubManager::Inst().members();
  std::vector<int> keys;
  for (auto [userKey, authLevel] : ranks) {
    members.AuthLevelChange(userKey, authLevel);
    keys.push_back(userKey);
  }
  members.Clean(keys);
  ClubManager::Inst().online().Clean(keys);
  ClubManager::Inst().clubBase().teampower = members.CalcAvgTeamPower();
  return Result::OK;
}

Result OnSend_R_CLUB_MEMBER_LEVEL_CHANGE(uint8_t myAuthLevel, int userKey, uint8_t authLevel) {
  return Request(R_CLUB_MEMBER_LEVEL_CHANGE, myAuthLevel, userKey, authLevel);
}

Result OnRecv_A_CLUB_MEMBER_LEVEL_CHANGE(PacketRead& in) {
  Result result = Answer(R_CLUB_MEMBER_LEVEL_CHANGE, in);
  if (result == MemberLevelRefusal::HasLeft) RemoveMember(in.ReadInt32());
  if (!result.isOK()) return result;
  int userKey = in.ReadInt32();
  auto mine = in.ReadEnum<ClubMemberLevel>(), his = in.ReadEnum<ClubMemberLevel>();
  ClubManager::Inst().members().AuthLevelChange(userKey, his);
  ClubManager::Inst().myMemberInfo->authLevel = mine;
  return result;
}

Result OnSend_R_CLUB_QUIT() { return Request(R_CLUB_QUIT); }

Result OnRecv_A_CLUB_QUIT(PacketRead& in) {
  if (Result result = Answer(R_CLUB_QUIT, in); !result.isOK()) return result;
  int clubKey = ClubManager::Inst().clubBase().clubKey;
  ClubManager::Inst().OnLeaveClub();
  Log::LogSystem::OnSend_ClubJoinExit_Log(clubKey, UserBase::Inst().nUserKey(), "1");
  return Result::OK;
}

Result OnSned_R_CLUB_MEMBER_EXPEL(int userKey, uint8_t myAuthLevel) {
  return Request(R_CLUB_MEMBER_EXPEL, userKey, myAuthLevel);
}

Result OnRecv_A_CLUB_MEMBER_EXPEL(PacketRead& in, std::string& userName) {
  if (Result result = Answer(R_CLUB_MEMBER_EXPEL, in); !result.isOK()) return result;
  int userKey = in.ReadInt32();
  int64_t clubPoint = in.ReadInt64();
  Ptr<Club::User> member = ClubManager::Inst().members().Find(userKey);
  if (!member) return Result::Failed;
  userName = member->userName;
  RemoveMember(userKey);
  if (clubPoint >= 0) ClubManager::Inst().clubBase().SetClubPoint(clubPoint);
  Log::LogSystem::OnSend_ClubJoinExit_Log(ClubManager::Inst().clubBase().clubKey, userKey, "2");
  return Result::OK;
}

Result OnRecv_E_CLUB_EXPELLED(PacketRead& in) {
  in.ReadInt32();
  ClubManager::Inst().OnLeaveClub();
  ClubManager::Inst().OnExpelClub(true);
  return Result::OK;
}

Result OnRecv_E_CLUB_OTHER_MEMBER_EXPEL(PacketRead& in) {
  RemoveMember(in.ReadInt32());
  return Result::OK;
}

}  // namespace Net::GProtocol
