#pragma once

#include "economy/items/ItemUnit.h"
#include "standin/season/Seasons.h"

namespace StandIn {

class Peers;

/// For a starter of the roster that played last, or for the whole team.
GameMission DrawGameMission(Peers& peers, const User& user, const RunningSeason& season);
/// `withProgress` adds the count so far, which no mission carries from one game to the next.
void WriteGameMission(PacketWriter& out, const GameMission& mission, bool withProgress);

struct MissionPay {
  ItemUnit forMission, forCombo;
};
/// By the user's game; moves the combo on, or ends it.
MissionPay JudgeGameMission(RunningSeason& season);

/// Once the game's lines have entered the season's: notes and pays what is achieved for the first time, and gives that.
std::vector<MissionClear> JudgeSeasonMissions(User& user, RunningSeason& season);
/// Without the name.
void WriteMissionClear(PacketWriter& out, const MissionClear& clear);

}  // namespace StandIn
