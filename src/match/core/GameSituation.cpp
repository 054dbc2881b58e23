#include "match/core/GameSituation.h"

#include <ranges>

namespace Match {
namespace {

template <class Test>
GameSituation::Entries InOrder(const GameSituation::Entries& entries, Test test) {
  GameSituation::Entries chosen;
  std::ranges::copy_if(entries, std::back_inserter(chosen), test);
  Sort(chosen, GameSituationInfo::CompareBySequence);
  return chosen;
}

}  // namespace

std::string GameSituationInfo::ToString() const {
  return Format("{0} : {1}, {2}, {3}, {4}, {5}, {6}, {7}, {8}, {9}, {10}", sequence, inning, inningType, playerID,
                situation, enchant, rank, position, index, overall, extraValue);
}

void GameSituation::Happend(GameSituationInfo info) {
  if (info.sequence < 1) info.sequence = index + 1;
  index = std::max(index, info.sequence);
  lstInfo.push_back(std::move(info));
}

void GameSituation::Sort() { ::Sort(lstInfo, GameSituationInfo::CompareBySequence); }

const GameSituationInfo* GameSituation::FindFromDesc(int playerID, InningType inningType) const {
  auto newestFirst = std::views::reverse(lstInfo);
  return FindIf(newestFirst, [&](auto& info) { return info.key() == playerID && info.inningType == inningType; });
}

GameSituation::Entries GameSituation::GetListToInning(int inning, InningType inningType) const {
  return InOrder(lstInfo, [&](auto& info) { return info.inning == inning && info.inningType == inningType; });
}

GameSituation::Entries GameSituation::GetListFromPlayerID(int playerID, InningType inningType, bool isMyPlayer) const {
  return InOrder(lstInfo, [&](auto& info) {
    return (isMyPlayer ? info.uniqueID : info.playerID) == playerID && info.inningType == inningType;
  });
}

}  // namespace Match
