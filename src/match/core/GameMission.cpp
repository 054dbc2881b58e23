#include "match/core/GameMission.h"

#include "app/helpers/Debug.h"

namespace Match {

void Mission::Breaking() {
  if (isDoing()) OnState(eState::eBreak);
}

void Mission::Setting(GameManager& gMgr) {
  if (controls && isDoing()) controls->Setting(gMgr);
}

void Mission::Checking(GameManager& gMgr) {
  if (isDoing()) OnState(terms->Checking(gMgr));
}

void Mission::OnState(eState next) {
  if (next == state) return;
  Debug::LogFormat("[MISSION] {0} ({1}, {2}) : {3} > {4}", uID, terms->typeInfo(), terms->valueInfo(), state, next);
  state = next;
}

Ptr<Mission> GameMission::Find(int uID) const {
  auto* found = FindIf(missions, [&](const Ptr<Mission>& mission) { return mission->uID == uID; });
  return found ? *found : nullptr;
}

void GameMission::Add(Ptr<Mission> mission) {
  if (mission) missions.push_back(std::move(mission));
}

bool GameMission::Remove(int uID) {
  if (uID != kAll) return std::erase(missions, Find(uID)) > 0;
  missions.clear();
  return true;
}

void GameMission::Update(GameManager& gMgr) {
  for (const auto& mission : missions) mission->Checking(gMgr);
}

void GameMission::Control(GameManager& gMgr) {
  for (const auto& mission : missions) mission->Setting(gMgr);
}

void GameMission::Doing() {
  for (const auto& mission : missions) mission->Doing();
}

void GameMission::Break() {
  for (const auto& mission : missions) mission->Breaking();
}

bool GameMission::IsAllClear() const {
  return std::ranges::all_of(missions, [](const auto& mission) { return mission->isReady() || mission->isClear(); });
}

int GameMission::ClearCount() const { return std::ranges::count_if(missions, &Mission::isClear); }

}  // namespace Match
