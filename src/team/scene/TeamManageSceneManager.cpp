#include "team/scene/TeamManageSceneManager.h"

#include "cards/inventory/PlayerInvenScene.h"
#include "ui/boxes/NotOpenYet.h"

void TeamManageSceneManager::Initialize(TeamManageScene& scene) {
  Add(Type::PlayerInven, MakePtr<PlayerInvenScene>(scene, false, true));
}

void TeamManageSceneManager::MoveTo(Type type, bool forced) {
  if (type == Type::Lobby) type = home;
  if (!IsOpen(type)) ShowNotOpenYet();
  if (!Change(type, forced) && !currentObject()) Change(home, true);
}

bool TeamManageSceneManager::OnBack() { return (currentSubScene() && currentSubScene()->OnBack()) || Return(); }
