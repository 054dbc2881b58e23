#pragma once

#include "match/core/loading/DataLoader.h"

class PacketRead;
namespace Match {
class TeamInfo;
}

// Helpers for reading the server's answers that start or resume a season game.
namespace Net::GProtocol {

/// Reads the players of both teams, away first.
void OnRead_A_SEASON_ONGAME_P_LIST(PacketRead& in, Match::DataLoader& loader);
/// Reads the added stats of both teams' players; values for unknown players are ignored.
void OnRead_A_SEASON_ONGAME_P_STAT(PacketRead& in, Match::DataLoader& loader);
/// Reads both uniforms; the loader must know the teams' ids.
void OnRead_A_SEASON_ONGAME_UNIFORM(PacketRead& in, Match::DataLoader& loader);
void OnRead_A_SEASON_STAFF(PacketRead& in, Match::DataLoader& loader);

/// The rules of the game that the user plays in this round. They depend on the season's level and the user's settings.
Match::SetInfo SeasonRules(int homeTeamID, bool isAllStar);
/// Returns the team's id, name and country in the form that `DataLoader` takes.
Match::xTeamLoadData IdentityOf(const Match::TeamInfo& team);
/// Fills `SeasonManager::matchDataMgr` from the loader and the user's play settings; false when a team cannot be built.
bool SetUpNewGame(const Match::DataLoader& loader);
/// Gives both teams their players' season records and rankings, which are shown during the game. A quick game is not
/// shown, and gets none.
void TellSeasonSoFar();
/// Replaces the teams of the round's all-star game by those that the server names.
void OnCorrectAllStarTeamInfo(int awayTeamID, int homeTeamID);
/// Spends a quick ticket and returns its item id; a unique id of 0 spends nothing.
int UseQuickTicket(int uniqueID);

}  // namespace Net::GProtocol
