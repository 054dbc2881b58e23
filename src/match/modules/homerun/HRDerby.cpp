#include "match/modules/homerun/HRDerby.h"

#include "app/helpers/Lists.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/LineupData.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"

namespace Match {

void HRDerbyInfo::Reset(HRDerbyStatus newStatus, int round, bool isDraw, int hrCount) {
  status = newStatus;
  roundNumber = round + 1;
  isDrawRound = isDraw;
  homerunCount = hrCount;
}

int HRDerby::GetRoundNumber() const {
  if (roundNumber() > noMaxRound()) return noMaxRound();
  return info.isEnding() || info.isDrawRound ? roundNumber() : roundNumber() - 1;
}

Ptr<HRDerbyRound> HRDerby::GetPlayerRound(int noRound) const {
  return FirstOrEmpty(rounds.rounds, [&](const auto& round) { return round->isUserCtrl && round->noRound == noRound; });
}

bool HRDerby::AdjustAIPlayer(GameManager& gameMgr, int noRound) const {
  Ptr<HRDerbyRound> round = GetPlayerRound(noRound);
  if (!round || !round->GetAIPlayer()) return false;
  const HRDerbyPlayer& rival = *round->GetAIPlayer()->player;
  Team& team = *gameMgr.homeTeam;
  Ref<Player> place = team.FindBatter(rival.matchId());
  if (!place) place = team.FindBatterByIndex(0);
  if (!place) return true;
  auto batter = MakePtr<Player>(CloneLineupInfo(*rival.player, *place->playerBase));
  team.LocatePosition(batter);
  // `CloneLineupInfo` has given the rival the position of the batter whom he replaces. The match shows the rival's own
  // position.
  batter->lineupData.batter_pos = rival.player->mainPosition();
  return true;
}

}  // namespace Match
