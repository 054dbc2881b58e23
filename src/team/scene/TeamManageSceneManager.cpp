#include "team/scene/TeamManageSceneManager.h"

#include "team/badges/screen/TeamAbilityScene.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/equipment/scene/EquipManageScene.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/inventory/PlayerInvenScene.h"
#include "team/lobby/TeamManageLobbyScene.h"
#include "team/trade/TradeScene.h"

void TeamManageSceneManager::Initialize(TeamManageScene& scene) {
  Add(Type::Lobby, MakePtr<TeamManageLobbyScene>(scene));
  for (Type type : {Type::Roster_A, Type::Roster_B}) Add(type, MakePtr<TeamManageRosterScene>(scene, type));
  Add(Type::Badge, MakePtr<TeamAbilityScene>(scene));
  Add(Type::PlayerInven, MakePtr<PlayerInvenScene>(scene));
  Add(Type::PlayerTrade, MakePtr<TradeScene>(scene));
  auto growth = MakePtr<PlayerUpgradeScene>(scene);
  for (Type type : PlayerUpgradeScene::kTypes) Add(type, growth);
  auto equipment = MakePtr<EquipManageScene>(scene);
  for (Type type : EquipManageScene::kTypes) Add(type, equipment);
}

void TeamManageSceneManager::MoveTo(Type type, bool forced) {
  if (!Change(type, forced) && !currentObject()) Change(Type::Lobby, true);
}
