#include "team/create/TeamCreatePlayerDefaultTBL.h"

TABLE(TeamCreatePlayerDefaultTBL)

TeamCreatePlayerData TeamCreatePlayerDefaultTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Enum<PlayerPosition>(3), row.Int(4), row.Enum<PlayerPosition>(5),
          row.Int(6)};
}

std::string TeamCreatePlayerDefaultTBL::ToString() const {
  std::set<int> clubs;
  for (const TeamCreatePlayerData& player : Rows()) clubs.insert(player.teamNo);
  return Format("{0}({1})", name(), clubs.size());
}

std::vector<const TeamCreatePlayerData*> TeamCreatePlayerDefaultTBL::GetTeamNationData(int teamNo) {
  auto players = FindRows(&TeamCreatePlayerData::teamNo, teamNo);
  if (players.empty()) Log::Error("[TBL] {0} : teamNo({1}) is not exists!", Inst().ToString(), teamNo);
  return players;
}

void TeamCreatePlayerDefaultTBL::GetRandomPlayer(int groupID, int& BatterUID, int& PitcherUID) {
  constexpr int kDraws = 20;
  BatterUID = PitcherUID = 0;
  auto players = GetTeamNationData(groupID);
  for (int draw = 0; draw < kDraws && !players.empty() && (BatterUID <= 0 || PitcherUID <= 0); ++draw) {
    const TeamCreatePlayerData& player = *players[Random::Int(0, Count(players))];
    int& found = player.withDHPosition < PlayerPosition::SP ? BatterUID : PitcherUID;
    if (found == 0) found = player.playeruID;
  }
}
