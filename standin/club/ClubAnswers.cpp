#include "standin/Answer.h"

namespace {
constexpr uint8_t kInNoClub = 1;
}

ANSWER(PROTOCOL_TYPE::R_CLUB_CONNECT) {
  if (session.user().clubKey == 0) return session.Reply(kInNoClub);
  session.Reply(kOK, Ascii{StandIn::Peers::kHost}, session.peers().club.port());
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN) {
  std::string accountID = in.ReadStringA();
  in.ReadStringA();  // The version
  in.ReadByte();     // and the store.
  int clubKey = in.ReadInt32();
  auto* member = session.peers().users.Find(
      [&](const StandIn::User& user) { return user.accountID == accountID && user.clubKey == clubKey; });
  if (!member || clubKey == 0) return session.Reply(kInNoClub);
  session.SignIn(*member);
  session.Reply(kOK);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_BUFF_INFO) {
  if (session.user().clubKey == 0) return session.Reply(kInNoClub);
  session.Reply(kOK, /*owned*/ uint8_t{0}, /*in use*/ uint8_t{0});
}
