// Invitations to people who do not play the game yet.

#include "app/tables/constants/GameCommonTBL.h"
#include "social/friends/invitations/FriendInviteTBL.h"
#include "social/friends/invitations/InviteMessages.h"
#include "standin/Answer.h"
#include "standin/friends/Invitations.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"

USER_KEEPS(Invitations)

using namespace StandIn;

namespace {

using enum GameCommonData;

Invitations& Today(User& user) {
  auto& invitations = user.Of<Invitations>();
  // The exchange stores today's number and returns the old one. If 41 was kept and today is 42,
  // the count goes back to 0; a second call on the same day finds 42 and leaves it alone.
  if (std::exchange(invitations.dayNo, DayNo()) != DayNo()) invitations.today = 0;
  return invitations;
}

void Reward(User& user, int itemID, int count) { SendMail(user, ItemUnit{itemID, count}, MailKind::Gift); }

}  // namespace

ANSWER(PROTOCOL_TYPE::R_FACEBOOK_USER_INFO) {
  const auto& invitations = session.user().Of<Invitations>();
  session.Reply(Ascii{invitations.facebookID}, Count(invitations.byFacebook));
}

ANSWER(PROTOCOL_TYPE::R_FACEBOOK_USER_UPDATE) {
  User& user = session.user();
  auto& invitations = user.Of<Invitations>();
  std::string facebookID = in.ReadStringA();
  auto people = in.ReadList([&] { return in.ReadStringA(); });
  // An empty stored ID means that no account is linked yet. If an empty one were accepted, the
  // next request would count as the first again and bring the login gift twice.
  if (facebookID.empty()) return session.Reply(kRefused);
  if (invitations.facebookID.empty()) {
    // In the first request, the list names the user's friends and not people whom they have invited, so it is ignored.
    invitations.facebookID = facebookID;
    Reward(user, GameCommonTBL::GetData(FACEBOOK_LOGIN_GIFT_ID), GameCommonTBL::GetData(FACEBOOK_LOGIN_GIFT_COUNT));
    return session.Reply(kOK);
  }
  // This must run before the insertion below: the gift is due only when the set goes from empty to
  // filled, thus once.
  if (invitations.byFacebook.empty() && !people.empty())
    Reward(user, GameCommonTBL::GetData(FACEBOOK_INVITE_GIFT_ID), GameCommonTBL::GetData(FACEBOOK_INVITE_GIFT_COUNT));
  invitations.byFacebook.insert(people.begin(), people.end());
  session.Reply(kOK);
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_VASP_INFO) {
  const Invitations& invitations = Today(session.user());
  session.Reply(invitations.today, Count(invitations.byPlatform));
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_VASP_PRE_INVITE) {
  std::string person = in.ReadStringA();
  // This only tests the person and counts nothing. The daily and total limits are checked by the
  // invitation itself.
  session.Reply(person.empty() || Today(session.user()).byPlatform.contains(person) ? kRefused : kOK);
}

ANSWER(PROTOCOL_TYPE::R_FRIEND_VASP_INVITE) {
  using enum Net::GProtocol::InviteResult;
  User& user = session.user();
  Invitations& invitations = Today(user);
  std::string person = in.ReadStringA();
  // The order decides the answer: somebody invited before is reported as such even when a limit is
  // reached, too.
  auto result = invitations.byPlatform.contains(person)                                          ? InvitedAlready
                : invitations.today >= GameCommonTBL::GetData(VASP_INVITE_DAY_MAX)               ? EnoughToday
                : Count(invitations.byPlatform) >= GameCommonTBL::GetData(VASP_INVITE_TOTAL_MAX) ? EnoughInAll
                                                                                                 : Invited;
  if (result == Invited) {
    ++invitations.today;
    invitations.byPlatform.insert(person);
    for (const FriendInviteTBLData& row : FriendInviteTBL::Rows()) {
      // The total grows by one with each new person, so an exact match pays each row once. A row
      // that needs 5 pays at the fifth person and not at the sixth.
      if (row.needInviteCnt == Count(invitations.byPlatform)) Reward(user, row.rewardItemID, row.rewardValue);
    }
  }
  session.Reply(result, Ascii{person}, invitations.today, Count(invitations.byPlatform), 0);
}
