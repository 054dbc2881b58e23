#include "match/core/skills/TeamAbilityCasting.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/skills/Refill.h"
#include "team/badges/TeamAbilityUtility.h"

namespace Match {
namespace {

/// Of a team's five badges, the first three help players in certain places of the lineup. The other two depend on the
/// team's cards.
constexpr int kPlaceBadges = 3;

void Cast(std::span<const TeamAbilityData* const> badges, Player& player) {
  Refill(player.playerBase->badgeStatus(), [&](StatUnit& layer) {
    for (const TeamAbilityData* badge : badges) {
      if (!badge || !TeamAbility::Utility::IsEnabledTeamAbility(*badge, player.lineupData)) continue;
      TeamAbility::Utility::AppendTeamAbility(*badge, layer);
    }
  });
  player.playerStatus->RefreshStatus();
}

}  // namespace

void TeamAbilityCasting::RefreshGamePlayers() {
  RefreshGamePlayers(*Instance::gameMgr->homeTeam);
  RefreshGamePlayers(*Instance::gameMgr->awayTeam);
}

void TeamAbilityCasting::RefreshGamePlayers(const Team& team) {
  std::array<const TeamAbilityData*, kPlaceBadges> badges;
  for (int slot = 0; slot < kPlaceBadges; ++slot)
    badges[slot] = TeamAbilityTBL::GetData(team.teamInfo->teamAbilityIDs[slot]);
  if (badges == decltype(badges){}) return;
  for (const auto& player : team.players()) Cast(badges, *player);
}

}  // namespace Match
