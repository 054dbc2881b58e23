#include "modes/season/awards/PlayerAwardManager.h"

#include "app/helpers/Lists.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/PlayerPosRanking.h"
#include "modes/season/standings/Team.h"

namespace Season {

using enum PlayerAwardType;

bool PlayerAwardManager::ApplyPlayerPosAwards(PlayerPosRanking& rank, int userTeamID) {
  rank.RefreshPlayerPosRanking(false, false);
  bool hasAll = true;
  for (PlayerAwardType glove = Golden_P; IsGoldenGlove(glove); glove = PlayerAwardType{ToInt(glove) + 1})
    hasAll &= AddPlayerPosAward(glove, rank.GetTopPlayer(Utility::GetAwardPosition(glove), userTeamID));
  hasAll &= AddPlayerPosAward(Best_Pitcher, rank.GetTopPlayer(userTeamID, GroupKey::Pitchers));
  hasAll &= AddPlayerPosAward(Best_Batter, rank.GetTopPlayer(userTeamID, GroupKey::Batters));
  hasAll &= AddPlayerPosAward(Best_CP, rank.GetTopPlayer(userTeamID, GroupKey::Closers));
  hasAll &= AddPlayerPosAward(Season_MVP, rank.GetTopPlayer(userTeamID, GroupKey::All));
  return hasAll;
}

bool PlayerAwardManager::ApplyFinalSerisMVP(const Team* winner) {
  return winner && AddPlayerPosAward(Series_MVP, PlayerPosRanking::GetTeamMVP(&winner->recordInfoPS));
}

bool PlayerAwardManager::AddPlayerPosAward(PlayerAwardType type, const Ptr<PlayerPoint>& player) {
  if (!player) return false;
  std::erase_if(lstPlayerAwards, [&](const PlayerAwardInfo& award) { return award.type == type; });
  lstPlayerAwards.push_back({type, player->record});
  return true;
}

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
