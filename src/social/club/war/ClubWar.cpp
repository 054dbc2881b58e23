#include "social/club/war/ClubWar.h"

#include <ranges>

#include "user/UserBase.h"

namespace Club {

std::vector<ClubWarClubInfo> ClubWarRankingInfo::GetRankingListByPage(int page, int lstCount) const {
  if (page < 1 || lstCount < 1) return {};
  auto rest = lstRankData | std::views::drop((page - 1) * lstCount) | std::views::take(lstCount);
  std::vector<ClubWarClubInfo> clubs(rest.begin(), rest.end());
  std::ranges::stable_sort(clubs, {}, [](const ClubWarClubInfo& club) { return WarOrder(club.clubWarRank); });
  return clubs;
}

const ClubWarMemberInfo* ClubWarContributionInfo::GetMemberRankingInfo(int userKey) const {
  return FindIf(lstRankData, [&](const ClubWarMemberInfo& member) { return member.userKey == userKey; });
}

int64_t ClubWarContributionInfo::GetUserPoint() const {
  const ClubWarMemberInfo* own = GetMemberRankingInfo(UserBase::Inst().nUserKey());
  return own ? own->clubMemerPoint : 0;
}

}  // namespace Club
