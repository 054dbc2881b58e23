#include "modes/season/awards/AwardUtility.h"

#include "app/text/TextUtility.h"
#include "modes/season/SeasonManager.h"

using UnitEnum::PlayerRecord;

namespace Season::Utility {
namespace {

using enum PlayerRecord;
// In the order of their award types.
constexpr std::array kPitcherRaces{P_Win, P_ERA, P_PStrikeOut, P_Inning, P_Hold, P_Save, P_WHIP};
constexpr std::array kBatterRaces{B_AVG, B_HIT, B_Homerun, B_StealSuccess, B_RBI, B_Runs, B_SLG, B_OBP};

int PositionNameID(PlayerPosition position) {
  return position == PlayerPosition::P ? 900021 : position == PlayerPosition::DH ? 900042 : 900041 + ToInt(position);
}

}  // namespace

bool IsRegulationsBats(const BatterRecord& record, int gameCount) {
  return gameCount * regulationsBats <= record.GetRecord(BatterRecord::Type::Bat);
}

bool IsRegulationsInning(const PitcherRecord& record, int gameCount) {
  return gameCount * regulationsOuts <= record.GetRecord(PitcherRecord::Type::Outs);
}

PlayerRecord TranslatePitcherAwardRecordType(SeasonPitcherAwardType type) { return AtOrEmpty(kPitcherRaces, type); }

PlayerRecord TranslateBatterAwardRecordType(SeasonBatterAwardType type) { return AtOrEmpty(kBatterRaces, type); }

PlayerPosition GetAwardPosition(PlayerAwardType type) {
  if (!IsGoldenGlove(type)) return PlayerPosition::None;
  return type == PlayerAwardType::Golden_DH ? PlayerPosition::DH : PlayerPosition{ToInt(type)};
}

GroupKey GetAwardGroup(PlayerAwardType type) {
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

int GetAwardRaceTopPlayerCountByTeamID(int teamID, int rankerCount) {
  const SeasonManager& season = SeasonManager::Inst();
  if (!season.userTeam()) return 0;
  const RecordTopRankers& leaders = season.playerRecRanking()->topRankers;
  auto placesIn = [&](const Rankers& race) { return std::ranges::count(race, teamID, &TopRankerInfo::teamID); };
  int count = 0;
  for (PlayerRecord race : kPitcherRaces) count += placesIn(leaders.GetTopRankPitchersOfType(race, rankerCount));
  for (PlayerRecord race : kBatterRaces) count += placesIn(leaders.GetTopRankBattersOfType(race, rankerCount));
  for (const PlayerPosInfo& race : season.playerPosRanking()->playerPosList) {
    if (race.position > PlayerPosition::RF) continue;
    for (int place = 0; place < std::min(rankerCount, Count(race.players)); ++place)
      count += race.players[place]->teamID() == teamID;
  }
  return count;
}

std::string GetStringPlayerAwardTitle(PlayerAwardType type) {
  using Manage::Utility::GetString;
  switch (type) {
    case PlayerAwardType::Best_Pitcher:
      return GetString(911133);
    case PlayerAwardType::Best_Batter:
      return GetString(911134);
    case PlayerAwardType::Season_MVP:
    case PlayerAwardType::Series_MVP:
      return GetString(911111);
    case PlayerAwardType::Best_CP:
      return GetString(911213);
    default:
      return IsGoldenGlove(type) ? Format(GetString(911216), GetString(PositionNameID(GetAwardPosition(type)))) : "";
  }
}

}  // namespace Season::Utility
