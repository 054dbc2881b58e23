#include "modes/season/standings/TeamRanking.h"

#include "app/helpers/Lists.h"
namespace Season {

Ptr<TeamRankInfo> TeamRanking::Find(int tID) const {
  return FirstOrEmpty(teamRanks, [&](const auto& row) { return row->teamID == tID; });
}

void TeamRanking::Rank(bool mayShare) {
  Sort(teamRanks,
       [](const auto& left, const auto& right) { return TeamRankInfo::CompareByGameRecordsEx(*left, *right); });
  for (int index = 0; index < teamCount(); ++index) {
    TeamRankInfo& row = *teamRanks[index];
    bool shares = mayShare && index > 0 && TeamRankInfo::CompareByGameRecords(*teamRanks[index - 1], row) == 0;
    row.ApplyTeamRanking(*teamRanks.front(), shares ? teamRanks[index - 1]->ranking : index + 1);
  }
}

void TeamRanking::ApplyGameBehind() {
  std::ranges::stable_sort(teamRanks, {}, [](const auto& row) { return row->ranking; });
  for (const auto& row : teamRanks) row->ApplyGameBehind(*teamRanks.front());
}

void TeamRankingEx::Add(const Ptr<TeamRankInfo>& row, bool isDivisionRank) {
  RankGroup* group = Find(row->league, row->division);
  if (!group) group = &groupList.emplace_back(RankGroup{row->league, isDivisionRank ? row->division : 0, {}});
  group->teamRanking.Add(row);
}

TeamRankingEx::RankGroup* TeamRankingEx::Find(int league, int division) {
  return FindIf(groupList, [&](const RankGroup& group) {
    return group.league == league && (group.division == 0 || group.division == division);
  });
}

TeamRanking* TeamRankingEx::GetRanking(int league, int division) {
  RankGroup* group = Find(league, division);
  return group ? &group->teamRanking : nullptr;
}

void TeamRankingEx::ApplyRanking() {
  for (RankGroup& group : groupList) group.teamRanking.ApplyRanking();
}

void TeamRankingEx::ApplyUniqueRank() {
  for (RankGroup& group : groupList) group.teamRanking.ApplyUniqueRank();
}

void TeamRankingEx::ApplyGameBehind() {
  for (RankGroup& group : groupList) group.teamRanking.ApplyGameBehind();
}

}  // namespace Season
