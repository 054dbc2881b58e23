/*
 * Tells users in a club where to connect to the club server, and confirms their membership.
 */
#include "standin/Answer.h"

namespace {
constexpr uint8_t kInNoClub = 1;
}

ANSWER(PROTOCOL_TYPE::R_CLUB_CONNECT) {
  if (session.user().clubKey == 0) return session.Reply(kInNoClub);
  session.Reply(kOK, Ascii{StandIn::Peers::kHost}, session.peers().club.port());
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN) {
  in.ReadStringA();  // The player id,
  in.ReadStringA();  // the version
  in.ReadByte();     // and the store.
  int clubKey = in.ReadInt32();
  // Users in no club have the key 0, so without the first check a request with 0 would match them.
  session.Reply(clubKey != 0 && clubKey == session.user().clubKey ? kOK : kInNoClub);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_BUFF_INFO) {
  if (session.user().clubKey == 0) return session.Reply(kInNoClub);
  session.Reply(kOK, /*owned*/ uint8_t{0}, /*in use*/ uint8_t{0});
}
