/*
 * Keeps the list of award holders. The season's awards are filled from a `PlayerPosRanking`, and
 * the series award from the champion's post-season records. Both go through `AddPlayerPosAward`,
 * which replaces the former holder, so awards can be given out again and again as the season goes
 * on.
 */
#include "modes/season/awards/PlayerAwardManager.h"

#include "app/helpers/Lists.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/PlayerPosRanking.h"
#include "modes/season/standings/Team.h"

namespace Season {

bool PlayerAwardManager::ApplyPlayerPosAwards(PlayerPosRanking& rank, int userTeamID) {
  using enum PlayerAwardType;
  constexpr std::array kAwards{Golden_P,  Golden_C,  Golden_1B, Golden_2B,    Golden_3B,   Golden_SS, Golden_LF,
                               Golden_CF, Golden_RF, Golden_DH, Best_Pitcher, Best_Batter, Best_CP,   Season_MVP};
  // Without force, a ranking that is still valid is used as it stands.
  rank.RefreshPlayerPosRanking(/*isForce*/ false, /*isAllStar*/ false);
  bool hasAll = true;
  for (PlayerAwardType award : kAwards) {
    Ptr<PlayerPoint> winner = IsGoldenGlove(award) ? rank.GetTopPlayer(Utility::GetAwardPosition(award), userTeamID)
                                                   : rank.GetTopPlayer(userTeamID, Utility::GetAwardGroup(award));
    // `&=` goes on to the remaining awards after one without a winner. That award keeps its former
    // holder, since `AddPlayerPosAward` returns before it erases anything.
    hasAll &= AddPlayerPosAward(award, winner);
  }
  return hasAll;
}

bool PlayerAwardManager::ApplyFinalSerisMVP(const Team* winner) {
  using enum PlayerAwardType;
  return winner && AddPlayerPosAward(Series_MVP, PlayerPosRanking::GetTeamMVP(&winner->recordInfoPS));
}

bool PlayerAwardManager::AddPlayerPosAward(PlayerAwardType type, const Ptr<PlayerPoint>& player) {
  if (!player) return false;
  // Erasing first keeps a single holder for each type.
  std::erase_if(lstPlayerAwards, [&](const PlayerAwardInfo& award) { return award.type == type; });
  lstPlayerAwards.push_back({type, player->record});
  return true;
}

// The result points into `lstPlayerAwards`, so it must not be kept across a change to the list.
// Awards from `AddPlayerPosAward` have ranking 1.
const PlayerAwardInfo* PlayerAwardManager::GetPlayerAwardInfo(PlayerAwardType type, int ranking) const {
  return FindIf(lstPlayerAwards, [&](const PlayerAwardInfo& award) {
    return award.type == type && award.ranking == ranking && !Utility::GetIsUnExistCard(award.record.get());
  });
}

PlayerAwards PlayerAwardManager::GatherAwardPlayersOfTeam(int teamID) const {
  return Those(lstPlayerAwards, [&](const PlayerAwardInfo& award) { return award.teamID() == teamID; });
}

PlayerAwards PlayerAwardManager::GatherGoldenGloveOfTeam(int teamID) const {
  return Those(GatherAwardPlayersOfTeam(teamID),
               [](const PlayerAwardInfo& award) { return IsGoldenGlove(award.type); });
}

}  // namespace Season
