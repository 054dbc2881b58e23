/*
 * Creates the pages of cheats on one object and hands them out by kind. `OnCreate` adds the pages,
 * and `Initialize` then gives each one its way back to the manager. The getters find a page by its
 * `cheatType` and cast it to its own class, so they depend on `OnCreate` having run.
 */
#include "devtools/cheats/CheatManager.h"

#include "devtools/cheats/HeldCheats.h"
#include "devtools/cheats/cheat_batter.h"
#include "devtools/cheats/cheat_pitcher.h"
#include "devtools/cheats/cheat_runner.h"
#include "devtools/cheats/cheat_util.h"
#include "match/core/Instance.h"

using namespace Match;

GameManager* TestMatch() {
  // The manager is checked first, so a match that does not exist or is still loading gives null
  // whatever its mode.
  bool isRunning = Instance::gameMgr && !Instance::isLoading();
  return isRunning && Instance::gameMode() == GameMode::Editor ? Instance::gameMgr.get() : nullptr;
}

void cheatBase::Initialize(CheatManager& manager) { mgr = manager; }

void CheatManager::OnCreate() {
  Object& host = object();
  // The order has to match `cheatType`, because the getters use it as the index: pitcher is 0,
  // camera 5.
  cheat = {host.Add<cheat_pitcher>(),  host.Add<cheat_batter>(), host.Add<cheat_runner>(),
           host.Add<cheat_defenser>(), host.Add<cheat_util>(),   host.Add<cheat_camera>()};
  Initialize();
}

void CheatManager::Initialize() {
  for (const Ref<cheatBase>& page : cheat) page->Initialize(*this);
}

Ref<cheat_pitcher> CheatManager::cheatPitcher() const { return At(cheat, cheatType::pitcher).As<cheat_pitcher>(); }
Ref<cheat_batter> CheatManager::cheatBatter() const { return At(cheat, cheatType::batter).As<cheat_batter>(); }
Ref<cheat_runner> CheatManager::cheatRunner() const { return At(cheat, cheatType::runner).As<cheat_runner>(); }
Ref<cheat_defenser> CheatManager::cheatDefenser() const { return At(cheat, cheatType::defenser).As<cheat_defenser>(); }
Ref<cheat_util> CheatManager::cheatUtil() const { return At(cheat, cheatType::utility).As<cheat_util>(); }
Ref<cheat_camera> CheatManager::cheatCamera() const { return At(cheat, cheatType::camera).As<cheat_camera>(); }
