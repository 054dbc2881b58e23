#include "team/create/TeamCreateManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/PlayerBase.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/create/LeagueLook.h"
#include "team/create/TeamCreatePlayerDefaultTBL.h"

ACCOUNT(TeamCreateManager)

void TeamCreateManager::CreateCard() {
  BatterList.clear();
  PitcherList.clear();
  const TeamGroupData* club = TeamGroupTBL::GetData(teamNo);
  if (!club) return;
  bool isWithDH = club->teamLeague == kLeagueEL;
  for (const TeamCreatePlayerData* row : TeamCreatePlayerDefaultTBL::GetTeamNationData(teamNo)) {
    auto card = MakePtr<PlayerBase>(row->playeruID, row->playeruID);
    if (card->isPitcher()) {
      card->pitcherIndex = row->order(isWithDH) - 1;
      PitcherList.push_back(card);
    } else {
      card->batterPosition = row->position(isWithDH);
      card->batterIndex = row->order(isWithDH) - 1;
      BatterList.push_back(card);
    }
  }
}

Ptr<PlayerBase> TeamCreateManager::FindPlayerCard(int playerID) const {
  for (const auto* cards : {&BatterList, &PitcherList}) {
    if (auto* found = FindIf(*cards, [&](const auto& card) { return card->playerID() == playerID; })) return *found;
  }
  return {};
}
