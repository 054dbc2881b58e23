#include "match/core/Instance.h"

#include "league/tables/GameConfigTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/RescLoader.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/live/MatchProtocol.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "match/simulation/MatchSimulator.h"
#include "match/simulation/RelayMatchSimulator.h"

namespace Match::Instance {

bool Initialize(Ptr<DataManager> data, Ptr<RescLoader> loader, bool simulator) {
  Destroy();
  if (simulator && !AISimulationDataTBL::isComplete()) {
    Log::Error("[MATCH] the simulator's table lacks a line or a range of stat gaps");
    return false;
  }
  dataMgr = std::move(data);
  gameMgr = MakePtr<GameManager>();
  matchProtocol = MakePtr<MatchProtocol>();
  if (simulator) matchSimulator = MakePtr<MatchSimulator>();
  rescLoader = loader ? std::move(loader) : MakePtr<RescLoader>();

  ApplyGameLevel();
  return gameMgr->Initialize(*dataMgr, simulator);
}

void ApplyGameLevel() {
  int level = ToInt(dataMgr->setInfo.gameLevel);
  GameRuleTBL::SetLevel(level);
  GameConfigTBL::SetLevel(level);
  GlobalConstTBL::SetLevel(GlobalConstLevel(std::min(level, ToInt(GlobalConstLevel::VeryHard))));
}

bool Loading() { return rescLoader->Loading(); }

void UpdateFrame() {
  if (gameMgr && !isLoading()) gameMgr->UpdateFrame();
}

void UpdateFixedStep() {
  if (gameMgr && !isLoading()) gameMgr->UpdateFixedStep();
}

void Destroy() {
  if (gameMgr) gameMgr->Destroy();
  gameMgr = nullptr;
  dataMgr = nullptr;
  matchProtocol = nullptr;
  matchSimulator = nullptr;
  rescLoader = nullptr;
}

void Create_RelaySimulator() {
  if (!relaySimulator) relaySimulator = MakePtr<RelayMatchSimulator>();
}

GameMode gameMode() { return dataMgr ? dataMgr->gameMode : GameMode::None; }
bool isLoading() { return rescLoader && !rescLoader->isDone; }

}  // namespace Match::Instance
