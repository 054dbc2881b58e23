#include "social/missions/daily/DailyMission.h"

#include "social/missions/scene/MissionScene.h"
#include "ui/boxes/NotOpenYet.h"

void DailyMission::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Lobby);
}
