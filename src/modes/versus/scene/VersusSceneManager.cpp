/*
 * Creates the sub-scene objects, one for each type, and gives each a reference to the scene. This
 * has to happen before the first `ChangeState`, and a new type in `VersusSubSceneType` needs an
 * entry here as well.
 */
#include "modes/versus/scene/VersusSceneManager.h"

#include "modes/versus/friendly/FriendShipMatchMain.h"
#include "modes/versus/friendly/FriendShipMatchResultScene.h"
#include "modes/versus/lobby/VersusModeScene.h"
#include "modes/versus/overview/VersusMainScene.h"
#include "modes/versus/result/VersusMatchFinishScene.h"
#include "modes/versus/result/VersusMatchResultScene.h"
#include "modes/versus/start/VersusMatchStartScene.h"

void VersusSceneManager::Initialize(VersusScene& scene) {
  using enum VersusSubScene::Type;
  Add(VersusMain, MakePtr<VersusMainScene>(scene));
  // Both ranked lobbies are objects of one class, told apart by the mode passed here.
  Add(VersusAction, MakePtr<VersusModeScene>(scene, Versus::eModeType::Action));
  Add(VersusSimul, MakePtr<VersusModeScene>(scene, Versus::eModeType::Simulation));
  Add(MatchStart, MakePtr<VersusMatchStartScene>(scene));
  Add(MatchFinish, MakePtr<VersusMatchFinishScene>(scene));
  Add(MatchResult, MakePtr<VersusMatchResultScene>(scene));
  Add(FriendShipMain, MakePtr<FriendShipMatchMain>(scene));
  Add(FriendShipResult, MakePtr<FriendShipMatchResultScene>(scene));
}
