/*
 * Links the AI to the player it moves.
 */
#include "match/actors/PlayerAI.h"

#include "match/actors/Player.h"

void PlayerAI::Init(Match::Player& player) { m_Player = player; }
