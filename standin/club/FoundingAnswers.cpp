// Founding a club, changing it, and the ranking of all clubs.

#include "social/club/community/CommonClubSlangTBL.h"
#include "social/club/create/ClubChangeTBL.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/ClubEmblemBackSkinTBL.h"
#include "social/club/create/ClubEmblemDesignTBL.h"
#include "social/club/create/CreateMessages.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/ranking/RankMessages.h"
#include "standin/Answer.h"
#include "standin/club/Clubs.h"

using namespace StandIn;

namespace {

constexpr int64_t kUnchanged = -1;

/// How a user wants their club to be described and to accept members.
struct Wish {
  std::string name, introduction;
  int emblem;
  ::Club::JoinType joinType;
  ::Club::AccessType accessType;
  uint8_t nation;
};

Wish ReadWish(PacketRead& in) {
  return {.name = in.ReadString(),
          .introduction = in.ReadString(),
          .emblem = in.ReadInt32(),
          .joinType = ::Club::JoinType(in.ReadInRange(0, ToInt(::Club::JoinType::Reject))),
          .accessType = ::Club::AccessType(in.ReadInRange(0, ToInt(::Club::AccessType::Private))),
          .nation = in.ReadByte()};
}

void Grant(StandIn::Club& club, const Wish& wish) {
  club.name = wish.name;
  club.introduction = wish.introduction;
  club.emblem = wish.emblem;
  club.joinType = wish.joinType;
  club.accessType = wish.accessType;
  club.nation = wish.nation;
}

bool IsLength(const std::string& text, int longest) { return !text.empty() && Count(ToUtf16(text)) <= longest; }

bool IsEmblem(int key) {
  const auto* color = ClubEmblemBackColorTBL::Find(key >> 16 & 0xFF);
  int icon = key & 0xFF;
  return ClubEmblemDesignTBL::Find(icon) && color && ClubEmblemBackSkinTBL::Find(key >> 24 & 0xFF);
}

bool HasBannedWord(const Wish& wish) {
  return CommonClubSlangTBL::IsContain(ToLower(wish.name)) || CommonClubSlangTBL::IsContain(ToLower(wish.introduction));
}

bool IsTaken(const Users& users, const std::string& name) {
  return FindIf(AllClubs(users), [&](const auto& entry) { return ToLower(entry.second.name) == ToLower(name); });
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CLUB_CREATE) {
  using enum Net::GProtocol::ClubCreateRefusal;
  constexpr Net::GProtocol::ClubCreateRefusal kNone{};
  Users& users = session.peers().users;
  User& user = session.user();
  Wish wish = ReadWish(in);
  auto gold = static_cast<int64_t>(ClubDefineTBL::GetData(ClubDefine::Found_Gold));
  auto cash = static_cast<int64_t>(ClubDefineTBL::GetData(ClubDefine::Found_Cash));
  TimeSpan wait = TimeSpan::FromMinutes(ClubDefineTBL::GetData(ClubDefine::Reentrance_Time));
  auto refusal = user.clubKey != 0                                      ? HasAClub
                 : user.gold < gold || user.cash < cash                 ? CannotAfford
                 : IsTaken(users, wish.name)                            ? NameTaken
                 : DateTime::UtcNow() - user.Of<ClubUser>().left < wait ? LeftLately
                 : !IsLength(wish.name, 16)                             ? NameTooLong
                 : !IsEmblem(wish.emblem)                               ? BadEmblem
                 : !IsLength(wish.introduction, 60)                     ? IntroductionTooLong
                 : HasBannedWord(wish)                                  ? ForbiddenWord
                                                                        : kNone;
  if (refusal != kNone) return session.Reply(refusal, kUnchanged, kUnchanged);

  user.gold -= gold;
  user.cash -= cash;
  int clubKey = std::max(kFirstFoundedClub, AllClubs(users).rbegin()->first + 1);
  StandIn::Club& club = EditClub(users, clubKey);
  Grant(club, wish);
  club.founded = DateTime::UtcNow();
  Join(users, user, clubKey, ClubMemberLevel::Manager);
  session.Reply(kOK, clubKey, user.gold, user.cash);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_INFO_CHANGE) {
  using enum Net::GProtocol::ClubChangeRefusal;
  constexpr Net::GProtocol::ClubChangeRefusal kNone{};
  using enum ClubAuthority;
  Users& users = session.peers().users;
  User& user = session.user();
  int claimed = in.ReadByte();
  Wish wish = ReadWish(in);
  const StandIn::Club* club = FindClub(users, user.clubKey);
  const ClubMember* member = club ? club->Find(user.userKey) : nullptr;
  if (!member) return session.Reply(InNoClub);
  auto mayNot = [&](ClubAuthority right) { return !ClubAuthorityTBL::IsAuthority(member->rank, right); };
  const ClubChangeData* price = ClubChangeTBL::GetChangeData(ClubChangeData::kName);
  bool isRenamed = wish.name != club->name;
  int cash = isRenamed && price ? price->DiaCount : 0, gold = isRenamed && price ? price->GoldCount : 0;
  bool lacksRight = (isRenamed && mayNot(isModifyName)) ||
                    (wish.introduction != club->introduction && mayNot(isDescription)) ||
                    (wish.emblem != club->emblem && mayNot(isModifyEmblem)) ||
                    (std::pair(wish.joinType, wish.accessType) != std::pair(club->joinType, club->accessType) &&
                     mayNot(IsJoinCondition));
  auto refusal = ToInt(member->rank) != claimed           ? RankOutOfDate
                 : lacksRight                             ? NoRight
                 : !IsEmblem(wish.emblem)                 ? BadEmblem
                 : user.cash < cash || user.gold < gold   ? CannotAfford
                 : !IsLength(wish.name, 16)               ? NameTooLong
                 : isRenamed && IsTaken(users, wish.name) ? NameTaken
                 : !IsLength(wish.introduction, 60)       ? IntroductionTooLong
                 : HasBannedWord(wish)                    ? ForbiddenWord
                                                          : kNone;
  if (refusal != kNone) return session.Reply(refusal);

  user.cash -= cash;
  user.gold -= gold;
  Grant(EditClub(users, user.clubKey), wish);
  session.Reply(kOK, cash, gold, 0, user.cash, user.gold, int64_t{0}, wish.name, wish.introduction, wish.emblem,
                uint8_t(wish.joinType), uint8_t(wish.accessType), wish.nation);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_TOP_RANK) {
  constexpr int kOnPage = 10;
  const Users& users = session.peers().users;
  int page = in.ReadInRange(1, 5), clubKey = session.user().clubKey;
  std::map<int, int> ranked;
  for (const auto& [key, club] : AllClubs(users)) {
    int place = RankingOf(users, key);
    if ((place - 1) / kOnPage == page - 1) ranked[place] = key;
  }
  if (ranked.empty()) return session.Reply(Net::GProtocol::TopRankRefusal::NobodyRanked);
  session.Reply(kOK,
                Counted<uint8_t>(ranked,
                                 [&](PacketWriter& out, const auto& entry) {
                                   out.Write(Described(users, entry.second), /*its former place*/ entry.first);
                                 }),
                clubKey == 0 ? 0 : RankingOf(users, clubKey));
}
