#include "match/modules/GameModule.h"

#include "app/frame/GameSetting.h"
#include "engine/draw/Shadows.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/live/NetRelayPlayModule.h"
#include "match/live/NetViewPlayModule.h"
#include "match/modules/ChallengeModules.h"
#include "match/modules/RelayPlayModule.h"
#include "match/modules/SingleViewPlayModule.h"
#include "match/modules/TurnVersusPlayModule.h"
#include "menu/tutorial/TutorialModule.h"
#include "modes/homerun/match/HomerunModeModule.h"

namespace Match {

Ptr<Module> GameModule::Create(PlayModuleType type) {
  // A match that is reported in text has an empty field, so there are no shadows to draw.
  bool isRelay =
      type == PlayModuleType::SingleAI || type == PlayModuleType::NetworkAI || type == PlayModuleType::ChallengeAI;
  Shadows::areRealTime = GameSetting::IsRealTimeShadowDrawing && !isRelay;
  switch (type) {
    case PlayModuleType::Single:
      return MakePtr<SinglePlayModule>();
    case PlayModuleType::Tutorial:
      return MakePtr<TutorialModule>();
    case PlayModuleType::SingleAI:
      return MakePtr<RelayPlayModule>();
    case PlayModuleType::SingleView:
      return MakePtr<SingleViewPlayModule>();
    case PlayModuleType::HomerunDerby:
      return MakePtr<HomerunDerbyModule>();
    case PlayModuleType::HomerunMode:
      return MakePtr<HomerunModeModule>();
    case PlayModuleType::Network:
      return MakePtr<NetPlayModule>();
    case PlayModuleType::NetworkAI:
      return MakePtr<NetRelayPlayModule>();
    case PlayModuleType::NetworkView:
      return MakePtr<NetViewPlayModule>();
    case PlayModuleType::TurnVersus:
      return MakePtr<TurnVersusPlayModule>();
    case PlayModuleType::Challenge:
      return MakePtr<ChallengePlayModule>();
    case PlayModuleType::ChallengeAI:
      return MakePtr<ChallengeAIModule>();
    default:
      return nullptr;
  }
}

void GameModule::Change(PlayModuleType type, bool force) {
  nextModuleType = type;
  if (!force) return;
  OnChange();
  Enter(Instance::gameMgr->GetGameState());
}

void GameModule::OnChange() {
  if (curModule && curModule->GetModuleType() == nextModuleType) return;
  Ptr<Module> next = Create(nextModuleType);
  if (!next) return;
  if (curModule) curModule->Destroy();
  curModule = next;
  next->Initialize();
}

// A module may be replaced while one of its functions is running, so each call keeps it alive until the end.

void GameModule::Enter(StateType state) {
  if (Ptr<Module> module = curModule) module->OnEnter(state);
}

void GameModule::Update(StateType state) {
  if (Ptr<Module> module = curModule) module->OnUpdate(state);
}

void GameModule::Exit(StateType state) {
  if (Ptr<Module> module = curModule) module->OnExit(state);
}

void GameModuleUI::Change(PlayModuleType type, bool force) {
  if (curModuleUI && (curModuleUI->GetModuleType() == type || !force)) return;
  if (curModuleUI) curModuleUI->Destroy();
  curModuleUI = Create(type);
  if (!curModuleUI) return;
  curModuleUI->Initialize();
  curModuleUI->OnModuleChanged(curModuleUI->GetModuleType());
  if (force) Enter(Instance::gameMgr->GetGameState());
}

void GameModuleUI::Enter(StateType state) {
  if (Ptr<ModuleUI> screens = curModuleUI) screens->OnEnter(state);
}

void GameModuleUI::Update(StateType state) {
  if (Ptr<ModuleUI> screens = curModuleUI) screens->OnUpdate(state);
}

void GameModuleUI::Exit(StateType state) {
  if (Ptr<ModuleUI> screens = curModuleUI) screens->OnExit(state);
}

}  // namespace Match
