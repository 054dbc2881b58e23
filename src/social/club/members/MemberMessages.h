#pragma once

#include "net/Result.h"
#include "social/club/User.h"

class PacketRead;

// Messages about the members of a club, their ranks, and how they leave it.
namespace Net::GProtocol {

struct MemberListInfo {
  int clubKey = 0;
  /// Sorted by the experience that each member has earned for the club, the lowest first. The highest has `rank` 1.
  Club::Users::List users;
};
enum class MemberListRefusal : uint8_t { NoSuchClub = 1, NotShown };
/// Asks for the members of any club.
Result OnSend_R_CLUB_MEMBER_LIST(int uID, bool isAwaited = true);
/// The members of the user's own club are also stored in `ClubManager`.
Result OnRecv_A_CLUB_MEMBER_LIST(PacketRead& in, MemberListInfo& listInfo);

/// One day of a member's history.
struct MemberWeeklyInfo {
  /// Sunday is 0.
  int dayOfWeek() const { return DateTime(date / 10000, date / 100 % 100, date % 100).dayOfWeek(); }

  /// As the digits yyyymmdd.
  int date = 0;
  int weekNo = 0;
  int64_t accExp = 0, donate = 0;
};
struct MemberWeeklyInfos {
  /// An empty user if the client doesn't know the member.
  Ptr<Club::User> user = MakePtr<Club::User>();
  std::vector<MemberWeeklyInfo> currWeeklyInfo, prevWeeklyInfo;
};
enum class MemberInfoRefusal : uint8_t { InNoClub = 1, HasLeft };
Result OnSend_R_CLUB_MEMBER_INFO(int userKey);
Result OnRecv_A_CLUB_MEMBER_INFO(PacketRead& in, MemberWeeklyInfos& infos);

/// Asks only for the keys and ranks of the members of the user's club.
Result OnSend_R_CLUB_MEMBER_SYNC(bool isAwaited = true);
Result OnRecv_A_CLUB_MEMBER_SYNC(PacketRead& in);

enum class MemberLevelRefusal : uint8_t { InNoClub = 1, HasLeft, NoRight, RankOutOfDate, RankOutOfDate2 };
Result OnSend_R_CLUB_MEMBER_LEVEL_CHANGE(uint8_t myAuthLevel, int userKey, uint8_t authLevel);
/// The user's own rank changes, too, if they make another member the manager.
Result OnRecv_A_CLUB_MEMBER_LEVEL_CHANGE(PacketRead& in);

enum class QuitRefusal : uint8_t { HandOverFirst = 1, InNoClub, NoSuchMember, InNoClub2, InNoClub3, JoinedLately };
Result OnSend_R_CLUB_QUIT();
Result OnRecv_A_CLUB_QUIT(PacketRead& in);
enum class ExpelRefusal : uint8_t { NoRight = 1, HasLeft, InNoClub, RankOutOfDate, OverDaysLimit, TooFewPoints };
Result OnSned_R_CLUB_MEMBER_EXPEL(int userKey, uint8_t myAuthLevel);
/// Fails for a member whom the client does not know.
Result OnRecv_A_CLUB_MEMBER_EXPEL(PacketRead& in, std::string& userName);
/// Forgets the user's club, because they were expelled from it.
Result OnRecv_E_CLUB_EXPELLED(PacketRead& in);
Result OnRecv_E_CLUB_OTHER_MEMBER_EXPEL(PacketRead& in);

}  // namespace Net::GProtocol
