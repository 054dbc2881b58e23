#include "social/club/progress/ClubMission.h"

#include "social/missions/scene/MissionScene.h"
#include "ui/boxes/NotOpenYet.h"

void ClubMission::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Lobby);
}
