/*
 * Creates the six sub-scenes when the scene starts, each under its type, so that a later change
 * only has to pick one by that type.
 */
#include "social/missions/scene/MissionSceneManager.h"

#include "social/club/progress/ClubMission.h"
#include "social/missions/achievements/Achievement.h"
#include "social/missions/collection/Collection.h"
#include "social/missions/daily/DailyMission.h"
#include "social/missions/lobby/MissionLobby.h"
#include "social/trophies/TrophyRoom.h"

void MissionSceneManager::Initialize(MissionScene& scene) {
  using enum MissionSubScene::Type;
  Add(Lobby, MakePtr<MissionLobby>(scene));
  Add(Mission, MakePtr<DailyMission>(scene));
  // The leading `::` names the class, as `using enum` gives the enumerator the same name here.
  Add(Achievement, MakePtr<::Achievement>(scene));
  Add(Collection, MakePtr<::Collection>(scene));
  Add(ClubMission, MakePtr<::ClubMission>(scene));
  Add(TrophyRoom, MakePtr<::TrophyRoom>(scene));
}
