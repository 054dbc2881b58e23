#include "social/mail/MailMessages.h"

#include "bench/days/Fan.h"
#include "bench/days/Habit.h"

using namespace Net::GProtocol;

namespace {

/// Until the mailbox is empty, or holds only cards for which he has no room.
void ReceiveMails(Fan& fan) {
  while (true) {
    Fan::Must(OnSend_R_MAIL_LIST(1));
    PacketRead list = fan.Await(PROTOCOL_TYPE::A_MAIL_LIST);
    Net::MailRecvInfo page;
    Fan::Must(OnRecv_A_MAIL_LIST(list, page));
    if (page.lstMail.empty()) return;

    Fan::Must(OnSend_R_MAIL_RECV(page.lstMail));
    PacketRead answer = fan.Await(PROTOCOL_TYPE::A_MAIL_RECV);
    Net::MailOpenInfo opened;
    if (!OnRecv_A_MAIL_RECV(answer, opened).isOK()) return;
    fan.Settle();
  }
}

const Habit kMails(Habit::Claim, &ReceiveMails);

}  // namespace
