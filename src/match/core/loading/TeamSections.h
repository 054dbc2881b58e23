#pragma once

#include "cards/AddStatData.h"
#include "match/core/loading/xPlayerData.h"

class PacketRead;
namespace Match {
struct xTeamLoadData;
}

// The sections that every message which brings a team has in common. Each throws on a body that is cut short.
namespace Net::GProtocol {

ConditionState ReadCondition(PacketRead& in);
/// His places among the pitchers and among the batters.
void ReadPlaces(PacketRead& in, Match::xPlayerData& card);
/// A card up to its condition; each list has its own order for the rest.
Match::xPlayerData ReadPlayer(PacketRead& in);
/// The card of a user-created player up to his places.
Match::xPlayerData ReadMyPlayerCard(PacketRead& in);

std::vector<Match::xPlayerData> OnRead_PLAYER_LIST(PacketRead& in);
/// Their added stats; an entry for nobody is passed over.
void OnRead_PLAYER_STAT(PacketRead& in, std::span<Match::xPlayerData> players);
/// Once the team's id is known.
void OnRead_UNIFORM(PacketRead& in, Match::xTeamLoadData& team);
std::array<int, 5> OnRead_TEAMABILITY(PacketRead& in);
std::vector<AddStatData> OnRead_TeamAbility_BONUS_STAT(PacketRead& in);

std::vector<Match::xStaffData> OnRead_A_STAFF_INFO(PacketRead& in);
void OnRead_A_STAFF_STAT(PacketRead& in, std::span<Match::xStaffData> staffs);

using MyPlayerList = std::vector<Match::xMyPlayerData>;
/// All the sections below, each for the away team and then for the home team.
void OnRead_MyPlayer(PacketRead& in, MyPlayerList& away, MyPlayerList& home);
void OnRead_MyPlayer_LIST(PacketRead& in, MyPlayerList& players);
// An entry for somebody who is not listed is passed over.
void OnRead_MyPlayer_STAT(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_GROWSTAT(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_PITCHINGTYPE(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_POSITIONFORM(PacketRead& in, MyPlayerList& players);
void OnRead_MyPlayer_POSITIONCOMPETENCE(PacketRead& in, MyPlayerList& players);

}  // namespace Net::GProtocol
