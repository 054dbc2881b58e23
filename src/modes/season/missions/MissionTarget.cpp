/*
 * Switches between a player's card and the user's team, depending on whether the mission names a
 * player.
 */
#include "modes/season/missions/MissionTarget.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/teams/ShowTeam.h"
#include "team/widgets/TeamInfoUI.h"
#include "user/UserBase.h"

void MissionTarget::Describe(Fields& f) { FIELDS(uiPlayer, uiTeam); }

void MissionTarget::Apply(const Season::MatchMission::Info& mission) const {
  // A player id below 1 means that the whole team has to fulfil the mission.
  Ptr<PlayerBase> card = mission.playerID < 1 ? nullptr : PlayerFactory::BuildNewCard(mission.playerID, 1, 0);
  uiPlayer->SetActive(static_cast<bool>(card));
  // Tests the id, not the card: if no card can be built for a named player, both widgets stay
  // hidden.
  uiTeam->SetActive(mission.playerID < 1);
  if (card) {
    card->Set_Awakening(mission.isAwakening);
    uiPlayer->Apply(card);
  } else if (Ptr<Season::Team> team = SeasonManager::Inst().userTeam()) {
    ShowTeam(*uiTeam, *team);
    uiTeam->SetUserName(UserBase::Inst().TeamName);
  }
}
