/*
 * Runs the equipment pages as a nested state machine: the constructor registers one sub-scene for
 * each tab, ChangePage switches between them, and back, refresh and adjust calls go to the page
 * that is open. Enter fetches the tab bar before it opens a page, because ChangePage also
 * highlights the page's tab there. Exit closes the page first and gives up the tab bar afterwards.
 */
#include "team/equipment/scene/EquipManageScene.h"

#include "team/equipment/EquipMessages.h"
#include "team/equipment/exchange/EquipUpgradeScene.h"
#include "team/equipment/player/PlayerEquipmentScene.h"
#include "team/equipment/scene/EquipManageSceneUI.h"
#include "team/equipment/uniforms/TeamUniformEquipmentScene.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "ui/screens/RefreshUI.h"

namespace {
constexpr std::string_view kEquipManageSceneRefresh = "EquipManageScene";
}

EquipManageScene::EquipManageScene(TeamManageScene& scene)
    : TeamManageSubScene(scene, Type::EquipManage, WayBack::Skips) {
  subSceneMgr.Add(Type::PlayerEquip, MakePtr<PlayerEquipmentScene>(scene));
  subSceneMgr.Add(Type::EquipUpgrade, MakePtr<EquipUpgradeScene>(scene));
  subSceneMgr.Add(Type::TeamUniform, MakePtr<TeamUniformEquipmentScene>(scene));
}

void EquipManageScene::Enter() {
  TeamManageSubScene::Enter();
  RefreshUI::Register(kEquipManageSceneRefresh, RefreshType::Shop_Close, {this, &EquipManageScene::Adjust});
  uiEquipManage = sceneUI() ? sceneUI()->ActiveEquipManageUI() : nullptr;
  if (uiEquipManage) uiEquipManage->onChange = {this, &EquipManageScene::ChangePage};
  // A request for one page, such as EquipUpgrade, opens that page directly. EquipManage has no
  // page registered under it, so it is replaced by PlayerEquip.
  Type asked = scene.curSceneType();
  ChangePage(asked == Type::EquipManage ? Type::PlayerEquip : asked);
  Net::GProtocol::OnSend_R_EQUIPEVENT_INFO();
}

void EquipManageScene::Exit() {
  subSceneMgr.ChangeState(Type::Lobby, true);  // Closes the open page; `Lobby` has none.
  uiEquipManage = nullptr;
  if (sceneUI()) sceneUI()->InactiveEquipManageUI();
  RefreshUI::Remove(kEquipManageSceneRefresh);
}

void EquipManageScene::ChangePage(Type type) {
  subSceneMgr.ChangeState(type);
  if (uiEquipManage) uiEquipManage->Apply(type);
}

bool EquipManageScene::OnBack() { return page() && page()->OnBack(); }

void EquipManageScene::Refresh() {
  if (page()) page()->Refresh();
}

void EquipManageScene::Adjust() {
  if (page()) page()->Adjust();
}
