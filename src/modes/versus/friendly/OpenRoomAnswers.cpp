// Answers about open rooms, which users enter without an invitation to play a friendly match. No screen sends the
// requests, but a server may send these answers all the same.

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
