#include "modes/versus/VersusManager.h"

#include "match/core/DataManager.h"
#include "team/roster/RosterManager.h"

void VersusManager::Initialize() {
  Destroy();
  matchDataMgr = MakePtr<Match::DataManager>(Match::GameMode::Versus);
}

void VersusManager::Destroy() {
  matchDataMgr = nullptr;
  myPlayerPlayPointMgr.ClearPointInfo();
  tempVsRecordScore = 0;
  status = Versus::eStatus::None;
  curModeType = Versus::eModeType::Max;
  vsModeInfo = {};
  for (int mode = 0; VersusInfo & info : vsModeInfo) info.setInfo.modeType = static_cast<Versus::eModeType>(mode++);
  vsInvitation.Break();
}

void VersusManager::RegLoad() {
  constexpr std::array keys{"VersusActionRoster", "VersusSimulRoster", "VersusFriendlyRoster"};
  for (int mode = 0; VersusInfo & info : vsModeInfo)
    info.setInfo.playRoster = RosterManager::Inst().GetRosterRegister(keys[mode++]);
}
