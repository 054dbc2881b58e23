#include "social/missions/achievements/Achievement.h"

#include "social/missions/scene/MissionScene.h"
#include "ui/boxes/NotOpenYet.h"

void Achievement::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Lobby);
}
