#pragma once

#include "match/core/ChangeData.h"

/// Reports the current season game to the server after each play, so that the server keeps the records and can resume
/// the game. Each function returns whether it succeeded.
namespace SeasonMatchProtocol {

/// Makes the new match report its progress through these functions.
void BindKeeper();

bool OnSend_N_SEASON_INGAME_TURNEND();
bool OnSend_R_SEASON_INGAME_INNING_CHANGE();
bool OnSend_R_SEASON_INGAME_PLAYER_CHANGE(bool isAway, const Match::ChangeList& changeList);
bool OnSend_N_SEASON_UPDATE_HOLD_CONDITION(bool isAway);
bool OnSend_N_SEASON_PLAYTYPE(Match::PlayType type);

}  // namespace SeasonMatchProtocol
