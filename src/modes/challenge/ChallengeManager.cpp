#include "modes/challenge/ChallengeManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/Lists.h"
#include "engine/services/Preferences.h"
#include "match/core/GameData.h"

ACCOUNT(ChallengeManager)

using Challenge::ListInfo;

namespace {

constexpr const char* kSeasonKey = "Challenge_Season";

void NoteProgress(const ChallengeManager::Entries& entries, const ChallengeManager::Progress& progress) {
  auto key = [](const auto& it) { return std::tuple(it.gameIndex, it.actionType, it.rankType); };
  const auto* entry = FindIf(entries, [&](const Ptr<ListInfo>& it) {
    return it->teamUID == progress.teamUID && (!it->isUser || key(*it) == key(progress));
  });
  if (!entry) return;
  (*entry)->myWinCount = progress.myWinCount;
  (*entry)->isReward = progress.isReward;
  (*entry)->nClearData = progress.nClearData;
}

}  // namespace

Match::DataManager& ChallengeManager::matchDataMgr() { return *GameData::RecordOf(Match::GameMode::Challenge); }

void ChallengeManager::Initialize() {
  Clear();
  selListInfo = {};
  playType = Challenge::ActionType::Action;
  playRoster = 1;
  isActivePopup = false;
  challengeSeason = Preferences::GetInt(kSeasonKey);
}

void ChallengeManager::Clear() { lstListInfo = lstEventListInfo = lstPrevListInfo = {}; }

void ChallengeManager::SetPlayerPrefs(int season) {
  // In the same season `isActivePopup` stays as it is, because the popup about the new challenges may not have been
  // shown yet.
  if (season == Preferences::GetInt(kSeasonKey)) return;
  isActivePopup = true;
  Preferences::SetInt(kSeasonKey, season);
  challengeSeason = season;
}

ChallengeManager::Entries ChallengeManager::GetListInfos() const {
  Entries all;
  for (const Entries* list : {&lstListInfo, &lstEventListInfo, &lstPrevListInfo})
    all.insert(all.end(), list->begin(), list->end());
  Sort(all, [](auto& left, auto& right) { return Manage::Utility::CompareChallengeList(*left, *right); });
  return all;
}

ChallengeManager::Entries ChallengeManager::GetListInfosByActionType(Challenge::ActionType actionType) const {
  return Those(lstListInfo, [&](const Ptr<ListInfo>& entry) { return entry->actionType == actionType; });
}

void ChallengeManager::SetListInfo(const Progress& progress) {
  if (progress.challengeSeason == challengeSeason) NoteProgress(lstListInfo, progress);
}

void ChallengeManager::SetEventListInfo(const Progress& progress) { NoteProgress(lstEventListInfo, progress); }

void ChallengeManager::SetPrevListInfo(const Progress& progress) { NoteProgress(lstPrevListInfo, progress); }
