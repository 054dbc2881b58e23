#include "team/scene/TeamManageSceneUI.h"

#include "cards/inventory/PlayerInvenSceneUI.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("TeamManage/TeamManageSceneUI", TeamManageSceneUI)

namespace {
constexpr int kInventorySlot = 2, kSlotCount = 14;
}

void TeamManageSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void TeamManageSceneUI::Init() {
  NewBases(kSlotCount);
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}

Ref<PlayerInvenSceneUI> TeamManageSceneUI::ActivePlayerInventoryUI() {
  Ref<PlayerInvenSceneUI> screen = Active<PlayerInvenSceneUI>(kInventorySlot, "TeamManage/PlayerInvenSceneUI");
  if (!screen) Log::Error("[TEAM_MANAGE] PlayerInvenSceneUI active is failed!");
  return screen;
}

Ref<PlayerInvenSceneUI> TeamManageSceneUI::InactivePlayerInventoryUI() {
  return Inactive<PlayerInvenSceneUI>(kInventorySlot);
}
