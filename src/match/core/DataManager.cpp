/*
 * Keeps one mode's match set-up and results together and clears them between matches.
 * `ApplyGameLoader` takes over the way to play from a loader, and `AdjustPlayType` may then turn
 * play by hand into a text report. Questions about the teams go to `teamMgr`.
 */
#include "match/core/DataManager.h"

#include "cards/rosters/TeamInfo.h"
#include "match/core/GameMission.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/GameLoader.h"
#include "match/modules/results/GameReward.h"

namespace Match {

// `GetDefaultModuleType` reads `gameMode`, so that field must stay declared before `moduleType`.
DataManager::DataManager(GameMode gameMode)
    : gameMode(gameMode),
      moduleType(GetDefaultModuleType()),
      teamMgr(MakePtr<TeamManager>()),
      gameResult(MakePtr<GameResult>()),
      gameReward(MakePtr<GameReward>()),
      gameMission(MakePtr<GameMission>()) {}

void DataManager::Initialize() {
  setInfo.Reset();
  ForgetMatch();
}

void DataManager::Destroy() {
  ForgetMatch();
  hrDerby = nullptr;
}

// Empties the helper objects instead of replacing them, so pointers to them stay valid and they
// are never null. Only the loader is dropped.
void DataManager::ForgetMatch() {
  gameLoader = nullptr;
  gameResult->Clear();
  gameReward->Clear();
  gameMission->Remove(-1);
  teamMgr->Cleanup();
}

PlayModuleType DataManager::GetDefaultModuleType() const {
  switch (gameMode) {
    case GameMode::Season:
    case GameMode::Editor:
      return PlayModuleType::Single;
    case GameMode::Versus:
      return PlayModuleType::Network;
    case GameMode::TurnVersus:
      return PlayModuleType::TurnVersus;
    case GameMode::Challenge:
      return PlayModuleType::Challenge;
    case GameMode::Tutorial:
      return PlayModuleType::Tutorial;
    case GameMode::HomerunMode:
      return PlayModuleType::HomerunMode;
    default:
      return PlayModuleType::Max;
  }
}

void DataManager::AdjustPlayType() {
  if (playType != PlayType::Play) return;
  // The away team bats in the top half. If the match starts there and the user has the away team,
  // he bats first, so a style of `Defense` begins as a report. A start before `passInning` does so
  // too.
  bool awayBatsFirst = setInfo.startInningType == InningType::Top;
  bool userBatsFirst = teamMgr->IsUserTeam(awayBatsFirst ? awayTeamID() : homeTeamID());
  bool userFieldsFirst = teamMgr->IsUserTeam(awayBatsFirst ? homeTeamID() : awayTeamID());
  if (setInfo.startInning() < passInning() || (playStyle() == PlayPart::Defense && userBatsFirst) ||
      (playStyle() == PlayPart::Attack && userFieldsFirst)) {
    playType = PlayType::Relay;
  }
}

// A null loader changes nothing and returns false.
bool DataManager::ApplyGameLoader(Ptr<GameLoader> loader) {
  if (!loader) return false;
  gameLoader = loader;
  playType = loader->playType;
  playQuick = loader->playQuick;
  return true;
}

int DataManager::awayTeamID() const { return teamMgr->awayTeamID(); }
int DataManager::homeTeamID() const { return teamMgr->homeTeamID(); }
Ptr<TeamInfo> DataManager::userTeamInfo() const { return teamMgr->GetUserTeam(); }
bool DataManager::isContinuGame() const { return gameLoader && gameLoader->isContinue; }

}  // namespace Match
