#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "social/mail/MailMessages.h"

using namespace Net::GProtocol;

namespace {

/// Takes everything for which there is room, page by page.
void TakeMail(Fan& fan) {
  for (bool hasTaken = true; std::exchange(hasTaken, false);) {
    Fan::Must(OnSend_R_MAIL_LIST(1));
    PacketRead list = fan.Await(PROTOCOL_TYPE::A_MAIL_LIST);
    Net::MailRecvInfo mails;
    OnRecv_A_MAIL_LIST(list, mails);
    if (mails.lstMail.empty()) return;
    Fan::Must(OnSend_R_MAIL_RECV(mails.lstMail));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_MAIL_RECV);
    Net::MailOpenInfo taken;
    OnRecv_A_MAIL_RECV(in, taken);
    hasTaken = !taken.openMailUIDs.empty();
  }
}

const Habit kMail(Habit::Claim, &TakeMail);

}  // namespace
