// Answers about rooms for friendly matches that users enter without an invitation. No screen asks for them, but a
// server may send them.

#include "modes/versus/messages/FriendRoomMessages.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"

using namespace Net;

static void TellRefusal(Result result) {
  if (!result.isOK()) Refuse(result);
}

ANSWER_ANYWHERE(A_EXERCISE_FRIEND) { GProtocol::OnRecv_A_EXERCISE_FRIEND(in); }
ANSWER_ANYWHERE(A_EXERCISE_CREATE) { TellRefusal(GProtocol::OnRecv_A_EXERCISE_CREATE(in)); }
ANSWER_ANYWHERE(A_EXERCISE_QUICK_JOIN) { TellRefusal(GProtocol::OnRecv_A_EXERCISE_QUICK_JOIN(in)); }
ANSWER_ANYWHERE(A_EXERCISE_QUICK_JOIN_CANCEL) { TellRefusal(GProtocol::OnRecv_A_EXERCISE_QUICK_JOIN_CANCEL(in)); }
ANSWER_ANYWHERE(A_EXERCISE_PLAYER_KICK) { TellRefusal(GProtocol::OnRecv_A_EXERCISE_PLAYER_KICK(in)); }
ANSWER_ANYWHERE(E_EXERCISE_MATCHSTART) { GProtocol::OnRecv_E_EXERCISE_MATCHSTART(in); }
