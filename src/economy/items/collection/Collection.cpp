/*
 * Shows a notice on entry and returns straight to the lobby.
 */
#include "economy/items/collection/Collection.h"

#include "social/missions/scene/MissionScene.h"
#include "ui/boxes/NotOpenYet.h"

void Collection::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Lobby);
}
