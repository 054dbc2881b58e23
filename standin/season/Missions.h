#pragma once

#include "standin/season/Seasons.h"
#include "user/items/ItemUnit.h"

namespace StandIn {

class Peers;

/// Picks a random mission for one of the starting players of the roster that played last, or for the whole team.
GameMission DrawGameMission(Peers& peers, const User& user, const RunningSeason& season);
/// `withProgress` adds how far the user has come. That is always 0, because a mission lasts for only one game.
void WriteGameMission(PacketWriter& out, const GameMission& mission, bool withProgress);

struct MissionPay {
  ItemUnit forMission, forCombo;
};
/// Decides by the user's game whether its mission is fulfilled, and updates `season.combo`, the number of missions
/// fulfilled in a row.
MissionPay JudgeGameMission(RunningSeason& season);

/// Notes, pays and returns the missions that are achieved for the first time. `season` has to include the game's
/// statistics.
std::vector<MissionClear> JudgeSeasonMissions(User& user, RunningSeason& season);
/// Writes everything but the player's name.
void WriteMissionClear(PacketWriter& out, const MissionClear& clear);

}  // namespace StandIn
