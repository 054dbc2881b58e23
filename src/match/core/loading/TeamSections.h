#pragma once

#include "cards/AddStatData.h"
#include "cards/rosters/xPlayerData.h"

class PacketRead;
namespace Match {
struct xTeamLoadData;
}

// Sections of every message that describes a team. Each function throws if the body is too short.
namespace Net::GProtocol {

ConditionState ReadCondition(PacketRead& in);
/// Reads the player's slots and positions as a pitcher and as a batter.
void ReadPlaces(PacketRead& in, Match::xPlayerData& card);
/// Reads a card up to the player's condition; what follows differs from list to list.
Match::xPlayerData ReadPlayer(PacketRead& in);
/// Reads the card of a user-created player up to his slots and positions.
Match::xPlayerData ReadMyPlayerCard(PacketRead& in);

std::vector<Match::xPlayerData> OnRead_PLAYER_LIST(PacketRead& in);
/// Reads the players' added stats; an entry for a player who is not in `players` is ignored.
void OnRead_PLAYER_STAT(PacketRead& in, std::span<Match::xPlayerData> players);
/// Reads the team's uniforms; the team's id has to be set before.
void OnRead_UNIFORM(PacketRead& in, Match::xTeamLoadData& team);
std::array<int, 5> OnRead_TEAMABILITY(PacketRead& in);
std::vector<AddStatData> OnRead_TeamAbility_BONUS_STAT(PacketRead& in);

std::vector<Match::xStaffData> OnRead_A_STAFF_INFO(PacketRead& in);
void OnRead_A_STAFF_STAT(PacketRead& in, std::span<Match::xStaffData> staffs);

using MyPlayerList = std::vector<Match::xMyPlayerData>;
/// Reads all the sections below, each for the away team and then for the home team.
void OnRead_MyPlayer(PacketRead& in, MyPlayerList& away, MyPlayerList& home);
void OnRead_MyPlayer_LIST(PacketRead& in, MyPlayerList& players);
// These ignore an entry for a player who is not in `players`.
void OnRead_MyPlayer_STAT(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_GROWSTAT(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_PITCHINGTYPE(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_POSITIONFORM(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_POSITIONCOMPETENCE(PacketRead& in, MyPlayerList& players);

}  // namespace Net::GProtocol
