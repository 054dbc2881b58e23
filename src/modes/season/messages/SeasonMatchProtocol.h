#pragma once

#include "match/core/ChangeData.h"

/// Tells the server of the running season game play by play, so that it keeps the records and can resume the game. Each
/// operation says whether it succeeded.
namespace SeasonMatchProtocol {

/// Makes the match that was just built report its progress through these operations.
void BindKeeper();

bool OnSend_N_SEASON_INGAME_TURNEND();
bool OnSend_R_SEASON_INGAME_INNING_CHANGE();
bool OnSend_R_SEASON_INGAME_PLAYER_CHANGE(bool isAway, const Match::ChangeList& changeList);
bool OnSend_N_SEASON_UPDATE_HOLD_CONDITION(bool isAway);
bool OnSend_N_SEASON_PLAYTYPE(Match::PlayType type);

}  // namespace SeasonMatchProtocol
