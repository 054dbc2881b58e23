#include "modes/season/awards/screens/AwardRace.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/awards/AwardUtility.h"

namespace Season {

GroupKey RaceGroupOf(PlayerAwardType type) {
  switch (type) {
    case PlayerAwardType::Best_Pitcher:
      return GroupKey::Pitchers;
    case PlayerAwardType::Best_Batter:
      return GroupKey::Batters;
    case PlayerAwardType::Best_CP:
      return GroupKey::Closers;
    default:
      return GroupKey::All;
  }
}

PlayerPoints RaceLeaders(PlayerAwardType type) {
  constexpr int kPodium = 3;
  SeasonManager::Inst().RefreshPlayerPosRanking();
  Ptr<PlayerPosRanking> league = SeasonManager::Inst().playerPosRanking();
  if (!league) return {};
  if (!IsGoldenGlove(type)) return league->GetTopPlayerList(RaceGroupOf(type), kPodium);
  const PlayerPosInfo* position = league->FindPlayerPosInfo(Utility::GetAwardPosition(type));
  return position ? position->GetTopPlayerList(kPodium) : PlayerPoints();
}

}  // namespace Season
