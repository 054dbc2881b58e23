/*
 * Creates one sub-scene per tab and files it under its type; OptionScene falls back to common for
 * types not added here.
 */
#include "menu/options/OptionSceneManager.h"

#include "menu/options/OptionCommon.h"
#include "menu/options/OptionEnvironment.h"
#include "menu/options/OptionStaffRoll.h"

void OptionSceneManager::Initialize(OptionScene& scene) {
  using enum OptionSubScene::Type;
  Add(common, MakePtr<OptionCommon>(scene));
  Add(environment, MakePtr<OptionEnvironment>(scene));
  Add(staffroll, MakePtr<OptionStaffRoll>(scene));
}
