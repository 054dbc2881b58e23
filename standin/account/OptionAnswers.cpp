#include "standin/Answer.h"

using namespace StandIn;

namespace {

constexpr int kMayGo = 0, kStillInClub = 1;

int JudgeLeaving(const User& user) { return user.clubKey > 0 ? kStillInClub : kMayGo; }

}  // namespace

// The platform deletes its own accounts; the game only has to agree.
ANSWER(PROTOCOL_TYPE::R_USER_DELETE_PREPARE) { session.Reply(JudgeLeaving(session.user())); }

ANSWER(PROTOCOL_TYPE::R_USER_DELETE) {
  /*device*/ in.ReadStringA();
  /*access token*/ in.ReadStringA();
  int result = JudgeLeaving(session.user());
  if (result == kMayGo) session.user().Load({});
  session.Reply(result);
}

// The stand-in sends no notifications, in any language.
ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_LANGUAGE_OPTION) {}
ANSWER(PROTOCOL_TYPE::N_UPDATE_USER_PUSH_OPTION) {}
