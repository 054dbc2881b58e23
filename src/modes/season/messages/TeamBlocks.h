#pragma once

#include "match/core/loading/DataLoader.h"

class PacketRead;
namespace Match {
class TeamInfo;
}

// What the answers that start or resume a season game share.
namespace Net::GProtocol {

/// Both lists of players, away first.
void OnRead_A_SEASON_ONGAME_P_LIST(PacketRead& in, Match::DataLoader& loader);
/// Both lists of added stats; an entry for nobody is passed over.
void OnRead_A_SEASON_ONGAME_P_STAT(PacketRead& in, Match::DataLoader& loader);
/// Both uniforms, once the teams' ids are known.
void OnRead_A_SEASON_ONGAME_UNIFORM(PacketRead& in, Match::DataLoader& loader);
void OnRead_A_SEASON_STAFF(PacketRead& in, Match::DataLoader& loader);

/// The rules of the user's game of the round, by the season's level and the user's settings.
Match::SetInfo SeasonRules(int homeTeamID, bool isAllStar);
/// Who a team is, as the screens have set it up.
Match::xTeamLoadData IdentityOf(const Match::TeamInfo& team);
/// Fills the season's set-up from the loader and the user's play settings; false when a team cannot be built.
bool SetUpNewGame(const Match::DataLoader& loader);
/// Gives both sides their players' season records and rankings, unless nobody will see the game.
void TellSeasonSoFar();
/// Gives the all-star game of the round the sides that the server names.
void OnCorrectAllStarTeamInfo(int awayTeamID, int homeTeamID);
/// Gives its item id; 0 uses nothing.
int UseQuickTicket(int uniqueID);

}  // namespace Net::GProtocol
