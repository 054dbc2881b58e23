/*
 * Passes the ticker's messages to their readers in any scene, and ignores the results.
 */
#include "net/SceneAnswer.h"
#include "social/ticker/BroadCastMessages.h"

using namespace Net;

ANSWER_ANYWHERE(A_NOTICE_BOARD) { GProtocol::OnRecv_A_NOTICE_BOARD(in); }
ANSWER_ANYWHERE(E_NOTICE) { GProtocol::OnRecv_E_NOTICE(in); }
ANSWER_ANYWHERE(E_BROADCAST_MESSAGE) { GProtocol::OnRecv_E_BROADCAST_MESSAGE(in); }
