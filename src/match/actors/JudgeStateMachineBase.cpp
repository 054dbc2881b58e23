/*
 * Keeps a reference to the umpire whose animation states this behaviour serves.
 */
#include "match/actors/JudgeStateMachineBase.h"

#include "match/actors/Judge.h"

STATE_BEHAVIOUR(JudgeStateMachineBase)

void JudgeStateMachineBase::Initialize(Match::Judge& judge) { m_Judge = judge; }
