/*
 * Turns the server's refusal codes into texts. The caller's reasons are searched first, then the
 * shared codes, and a code that matches neither gets a general text that is given the code.
 */
#include "social/club/ClubRefusals.h"

#include "social/club/members/MemberMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

static constexpr int kFirstShared = 95, kLastShared = 99;

bool IsForAll(Net::Result result) { return result.server() >= kFirstShared && result.server() <= kLastShared; }

void Refuse(Net::Result result, std::initializer_list<Reason> reasons) {
  constexpr int kTextOfFirst = 970265, kAnyOther = 970093;
  int code = result.server();
  auto reason = std::ranges::find(reasons, code, &Reason::code);
  if (reason != reasons.end()) {
    MessageUI::Active(Format(Text(reason->text).str(), reason->value));
    if (reason->text == kRankOutOfDate) Net::GProtocol::OnSend_R_CLUB_MEMBER_SYNC();
  } else if (IsForAll(result)) {
    // The shared texts are numbered in step with the codes: 97 gives 970265 + 97 - 95 = 970267.
    MessageUI::Active(StringId{kTextOfFirst + code - kFirstShared});
  } else {
    MessageUI::Active(Format(Text(StringId{kAnyOther}).str(), code));
  }
}

void RefuseInBox(Net::Result result, std::initializer_list<Reason> reasons) {
  auto reason = std::ranges::find(reasons, result.server(), &Reason::code);
  // Refuse takes over for kRankOutOfDate too, because it also requests the current ranks.
  if (reason == reasons.end() || reason->text == kRankOutOfDate) return Refuse(result, reasons);
  MessageBoxUI::Open({.msg = Format(Text(reason->text).str(), reason->value)});
}

}  // namespace Club
