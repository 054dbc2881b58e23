#include "match/core/GameStateUI.h"

namespace Match {

void GameStateUI::Add(IGameStateUI* part) {
  if (!part) return;
  auto* tracked = dynamic_cast<Tracked*>(part);
  gsUIs.push_back({part, tracked ? tracked->life() : Life()});
}

void GameStateUI::Del(IGameStateUI* part) {
  std::erase_if(gsUIs, [&](const Entry& entry) { return entry.part == part; });
}

// Each loop uses a copy, because a part may change the list.

void GameStateUI::OnEnter(StateType state) {
  for (auto parts = gsUIs; const Entry& entry : parts) {
    if (entry.isThere()) entry.part->OnEnter(state);
  }
}

void GameStateUI::OnUpdate(StateType state) {
  for (auto parts = gsUIs; const Entry& entry : parts) {
    if (entry.isThere() && entry.part->isActive()) entry.part->OnUpdate(state);
  }
}

void GameStateUI::OnExit(StateType state) {
  for (auto parts = gsUIs; const Entry& entry : parts) {
    if (entry.isThere() && entry.part->isActive()) entry.part->OnExit(state);
  }
}

}  // namespace Match
