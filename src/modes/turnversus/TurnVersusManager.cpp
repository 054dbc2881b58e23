#include "modes/turnversus/TurnVersusManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/rosters/RosterManager.h"
#include "engine/services/Preferences.h"
#include "match/core/GameData.h"
#include "match/core/GameSituation.h"

ACCOUNT(TurnVersusManager)

using namespace TurnVersus;

constexpr const char* kRosterKey = "TurnVsRoster";

auto TurnVersusManager::GetActivePointType(Match::GameSituationType type) -> PointType {
  using enum Match::GameSituationType;
  constexpr std::pair<Match::GameSituationType, PointType> kEarners[] = {
      {HIT, PointType::HIT}, {HIT_2B, PointType::HIT2}, {HIT_3B, PointType::HIT3}, {HR, PointType::Homerun},
      {BB, PointType::BB},   {HBP, PointType::BB},      {SB, PointType::Steal}};
  const auto* found = FindIf(kEarners, [&](auto earner) { return earner.first == type; });
  return found ? found->second : PointType::Max;
}

Ptr<Match::DataManager> TurnVersusManager::matchDataMgr() { return GameData::RecordOf(Match::GameMode::TurnVersus); }

void TurnVersusManager::Destroy() {
  Cleanup();
  playRoster = Roster::defRosterNo;
}

void TurnVersusManager::Cleanup() {
  weeklyInfo = {};
  weeklyResult.reset();
  matchList.clear();
  historyList.clear();
  matchInfoExList.clear();
  weeklyPlayTurnCount = preWeeklyPlayTurnCount = curInningPoint = matchActivePoint = preMatchActivePoint = sequence = 0;
  matchDataMgr()->Destroy();
}

void TurnVersusManager::RegLoad() {
  matchDataMgr()->playRoster = playRoster = RosterManager::Inst().GetRosterRegister(kRosterKey);
}

void TurnVersusManager::ApplyPlayRoster(int selRoster) {
  matchDataMgr()->playRoster = playRoster = selRoster;
  Preferences::SetInt(kRosterKey, selRoster);
}

MatchInfo* TurnVersusManager::GetMatchInfo(uint32_t matchIDx) {
  return FindIf(matchList, [&](const MatchInfo& each) { return each.matchIDx == matchIDx; });
}

const MatchInfoEx* TurnVersusManager::GetMatchInfoEx(uint32_t matchIDx) const {
  return FindIf(matchInfoExList, [&](const MatchInfoEx& each) { return each.matchIDx == matchIDx; });
}

void TurnVersusManager::AddMatchInfoEx(MatchInfoEx info) {
  RemoveMatchInfoEx(info.matchIDx);
  if (Count(matchInfoExList) > limitCount) {
    Sort(matchInfoExList, MatchInfoEx::Compare);
    matchInfoExList.erase(matchInfoExList.begin(), matchInfoExList.end() - limitCount);
  }
  matchInfoExList.push_back(std::move(info));
}

bool TurnVersusManager::RemoveMatchInfoEx(uint32_t matchIDx) {
  return std::erase_if(matchInfoExList, [&](const MatchInfoEx& each) { return each.matchIDx == matchIDx; }) > 0;
}

void TurnVersusManager::RefreshSequence(const Match::GameSituation& gameSituation) {
  sequence = gameSituation.lstInfo.empty() ? 0 : gameSituation.lstInfo.back().sequence;
}

std::vector<TurnVersusActivePoint> TurnVersusManager::RefreshActivePoinstList(
    const Match::GameSituation& gameSituation) {
  std::vector<TurnVersusActivePoint> earned;
  auto earn = [&](PointType type, int times) {
    if (const auto* row = TurnVersusActivePointTBL::GetData(type))
      earned.insert(earned.end(), std::max(times, 0), *row);
  };
  for (const Match::GameSituationInfo& play : gameSituation.lstInfo) {
    if (play.sequence <= sequence) continue;
    earn(GetActivePointType(play.situation), 1);
    earn(PointType::RBI, play.extraValue);
  }
  std::ranges::stable_sort(earned, std::greater(), &TurnVersusActivePoint::type);
  preMatchActivePoint = matchActivePoint;
  for (const TurnVersusActivePoint& each : earned) matchActivePoint += each.ActivePoint;
  if (gameSituation.count() > 0) RefreshSequence(gameSituation);
  return earned;
}
