#include "social/missions/scene/MissionSceneManager.h"

#include "economy/items/collection/Collection.h"
#include "social/club/progress/ClubMission.h"
#include "social/missions/achievements/Achievement.h"
#include "social/missions/daily/DailyMission.h"
#include "social/missions/lobby/MissionLobby.h"
#include "social/trophies/TrophyRoom.h"

void MissionSceneManager::Initialize(MissionScene& scene) {
  using enum MissionSubScene::Type;
  Add(Lobby, MakePtr<MissionLobby>(scene, true, true));
  Add(Mission, MakePtr<DailyMission>(scene, false, true));
  Add(Achievement, MakePtr<::Achievement>(scene, false, true));
  Add(Collection, MakePtr<::Collection>(scene, false, true));
  Add(ClubMission, MakePtr<::ClubMission>(scene, false, true));
  Add(TrophyRoom, MakePtr<::TrophyRoom>(scene, false, true));
}

bool MissionSceneManager::OnBack() { return (currentSubScene() && currentSubScene()->OnBack()) || Return(); }
