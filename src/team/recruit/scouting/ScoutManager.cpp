#include "team/recruit/scouting/ScoutManager.h"

#include "app/frame/AccountManagers.h"
#include "app/text/TextUtility.h"

ACCOUNT(ScoutManager)

namespace {

constexpr std::array kIcons{"SCOUT_40-100", "SCOUT_50-100", "SCOUT_55-100", "SCOUT_80-120"};
constexpr int kNames = 931000;

}  // namespace

std::string Scouter::timeText() const {
  constexpr StringId kMinutesSeconds{901036};
  return Manage::Utility::GetStringFormat(kMinutesSeconds, secondsLeft() / 60, secondsLeft() % 60);
}

void ScoutCost::Add(ScoutPrice price) {
  if (price.kind == ScoutCostKind::Gold) gold += price.amount;
  if (price.kind == ScoutCostKind::Diamond) cash += price.amount;
}

void ScoutManager::Destroy() {
  lstScouter.clear();
  scoutEventInfo = {};
  ResetSelectedScouterOptionState();
  selectedScouterIndex = selectedPlayerIndex = 0;
  sceneState = SCOUT_STATE::eSTS_NONE;
  isLoaded_ScoutPacket = false;
}

std::string ScoutManager::NameOf(int scoutKind) {
  return HasIndex(kIcons, scoutKind - 1) ? Text(StringId{kNames + scoutKind}).str() : "";
}

std::string ScoutManager::IconOf(int scoutKind) { return HasIndex(kIcons, scoutKind - 1) ? kIcons[scoutKind - 1] : ""; }

std::string ScoutManager::OverallOf(int scoutKind) {
  const ManageScoutSendData* data = ManageScoutSendTBL::GetData(scoutKind);
  return data ? Format("{0}-{1}", data->nOverallMin, data->nOverallMax) : "";
}

const Scouter* ScoutManager::GetScouterByKind(int scoutKind) const {
  return FindIf(lstScouter, [&](const Scouter& scouter) { return scouter.btScoutKind == scoutKind; });
}

const ScouterPlayer* ScoutManager::GetSelectedScoutPlayer() const {
  const Scouter* scouter = selectedScouter();
  return scouter ? FindIf(scouter->lstPlayerData,
                          [&](const ScouterPlayer& player) { return player.btPlayerIndex == selectedPlayerIndex; })
                 : nullptr;
}

void ScoutManager::SetReport(int scoutKind, std::vector<ScouterPlayer> players) {
  for (Scouter& scouter : lstScouter) {
    if (scouter.btScoutKind == scoutKind) scouter.lstPlayerData = std::move(players);
  }
}

void ScoutManager::AddScouterInfo(Scouter scouter) {
  std::erase_if(lstScouter, [&](const Scouter& old) { return old.btScoutKind == scouter.btScoutKind; });
  lstScouter.push_back(std::move(scouter));
}

void ScoutManager::SetScoutListBreak(int scoutKind) {
  // `selectedScouterIndex` stays, because the user may be about to send this scout out again.
  std::erase_if(lstScouter, [&](const Scouter& scouter) { return scouter.btScoutKind == scoutKind; });
}

void ScoutManager::SetScouters(std::vector<Scouter> scouters) {
  std::erase_if(scouters, [](const Scouter& scouter) {
    bool isKnown = HasIndex(kIcons, scouter.btScoutKind - 1);
    if (!isKnown) Log::Warning("Out of Range Scout Kind = {0}", scouter.btScoutKind);
    return !isKnown;
  });
  for (Scouter& scouter : scouters) {
    if (const Scouter* old = GetScouterByKind(scouter.btScoutKind)) scouter.lstPlayerData = old->lstPlayerData;
  }
  lstScouter = std::move(scouters);
}

bool ScoutManager::IsScoutFreeADEvent(int scoutKind) const {
  return AtOrEmpty(scoutEventInfo.lstFreeADEvent, scoutKind - 1).isReward();
}

bool ScoutManager::IsActiveFreeADEventByAllKind() const {
  for (int kind = 1; kind <= kKinds; ++kind) {
    if (IsScoutFreeADEvent(kind)) return true;
  }
  return false;
}

void ScoutManager::SetScoutFreeADEvent(int scoutKind, ScoutFreeADEvent freeEvent) {
  if (HasIndex(scoutEventInfo.lstFreeADEvent, scoutKind - 1)) scoutEventInfo.lstFreeADEvent[scoutKind - 1] = freeEvent;
}

ScoutPrice ScoutManager::DispatchPrice(int scoutKind) const {
  const ManageScoutSendData* data = ManageScoutSendTBL::GetData(scoutKind);
  return data ? data->price().Reduced(scoutEventInfo.scoutDispatchSalePer) : ScoutPrice();
}

ScoutPrice ScoutManager::OptionPrice(SCOUTER_OPTION_TYPE type) const {
  return ManageScoutOptionTBL::GetOptionCostByType(type).Reduced(scoutEventInfo.scoutOptionSalePer);
}

ScoutCost ScoutManager::OriginCost() const {
  ScoutCost cost;
  if (const ManageScoutSendData* data = ManageScoutSendTBL::GetData(selectedScouterIndex)) cost.Add(data->price());
  for (int type = 0; type < Count(selectedScouterOptionState); ++type) {
    if (selectedScouterOptionState[type] != 0)
      cost.Add(ManageScoutOptionTBL::GetOptionCostByType(SCOUTER_OPTION_TYPE(type)));
  }
  return cost;
}

ScoutCost ScoutManager::Cost() const {
  ScoutCost cost;
  if (!IsScoutFreeADEvent(selectedScouterIndex)) cost.Add(DispatchPrice(selectedScouterIndex));
  for (int type = 0; type < Count(selectedScouterOptionState); ++type) {
    if (selectedScouterOptionState[type] != 0) cost.Add(OptionPrice(SCOUTER_OPTION_TYPE(type)));
  }
  return cost;
}
