#include "modes/versus/records/Rankings.h"

bool VersusRankRecordInfo::SetRank(Versus::eRankRecordType type, int rank) {
  if (!HasIndex(ranks, type)) return false;
  At(ranks, type) = rank;
  if (type == Versus::eRankRecordType::UserRank) prevRank = rank;
  return true;
}

namespace Versus {

void RankerListInfo::Add(UserRankInfo user) {
  if (std::ranges::count(userRankList, user.userIndex, &UserRankInfo::userIndex) == 0)
    userRankList.push_back(std::move(user));
}

int TeamRankInfo::Compare(const TeamRankInfo& left, const TeamRankInfo& right) {
  int byRate = ::Compare(right.winRate, left.winRate);
  return byRate != 0 ? byRate : ::Compare(right.winCount, left.winCount);
}

bool TeamRankList::ApplyTeamRanking() {
  Sort(teamRankList, TeamRankInfo::Compare);
  const TeamRankInfo* above = nullptr;
  for (int place = 1; TeamRankInfo & team : teamRankList) {
    team.ranking = above && above->winRate == team.winRate ? above->ranking : place;
    above = &team;
    ++place;
  }
  return !teamRankList.empty();
}

}  // namespace Versus
