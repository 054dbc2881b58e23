// The start of a day, and the gifts for attendance.

#include "social/attendance/AccumulateGiftTBL.h"
#include "social/attendance/DailyGiftTBL.h"
#include "social/missions/MissionRefusals.h"
#include "standin/Answer.h"
#include "standin/days/Days.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"
#include "standin/menu/Marks.h"
#include "standin/missions/Programme.h"
#include "standin/modes/Week.h"
#include "standin/packs/SelectDrafts.h"
#include "user/daily/NewDailyGiftTBL.h"

using namespace StandIn;

namespace {

void Refuse(Session& session) {
  session.Reply(Net::GProtocol::ClaimRefusal::ReceivedBefore);
  SendMarks(session, DayMarks(session.user()));
}

}  // namespace

/// The news of the day is sent only after the answers to the main menu's other requests, because the client needs to
/// know the running events before it decides what to announce.
ANSWER(PROTOCOL_TYPE::N_DAILY_UPDATE) {
  ResumeDraft(session);
  session.peers().After({}, [&peers = session.peers(), key = session.userKey] {
    if (Session* session = peers.game.SessionOf(key)) SendDay(*session);
  });
}

ANSWER(PROTOCOL_TYPE::N_DAILY_FIRST_LOGIN) { DaysOf(session.user()).greetedDay = DayNo(); }

ANSWER(PROTOCOL_TYPE::R_ATTENDANCE_INFO) {
  session.Reply([&](PacketWriter& out) { WriteProgramme(out, session.user()); });
}

ANSWER(PROTOCOL_TYPE::R_DAILY_UPDATE_ATTENDANCE) {
  User& user = session.user();
  Days::Gifts& calendar = DaysOf(user).calendar;
  const DailyGiftData* gift = DailyGiftTBL::GetData(DateTime::UtcNow().month(), calendar.taken + 1);
  if (calendar.hasTodays() || !gift) return Refuse(session);
  calendar.Take();
  std::vector<ItemUnit> rewards{{gift->nItemUID, gift->nItemValue}};
  if (gift->nBonusItemUID > 0) rewards.push_back({gift->nBonusItemUID, gift->nBonusItemValue});
  Pay(session, rewards, MailKind::Login);
  session.Reply(kOK, uint8_t(calendar.taken), gift->nItemUID, gift->nItemValue, gift->nBonusItemUID,
                gift->nBonusItemValue, Balances(user), uint8_t(DaysLeft(user)));
  SendMarks(session, DayMarks(user));
}

ANSWER(PROTOCOL_TYPE::R_DAILY_UPDATE_COMEBACK) {
  User& user = session.user();
  Days::Gifts& programme = DaysOf(user).programme;
  if (programme.hasTodays() || !HasProgrammeGifts(user)) return Refuse(session);
  const NewDailyGiftTBLData& gift =
      *NewDailyGiftTBL::GetListData(Programme::kTerm, DaysOf(user).userCase)[programme.taken];
  programme.Take();
  Pay(session, {{gift.nItemUID, gift.nItemValue}}, MailKind::Login);
  session.Reply(kOK, uint8_t(programme.taken), gift.nItemUID, gift.nItemValue, Balances(user));
  SendMarks(session, DayMarks(user));
}

// The client sends this whenever it shows the gifts for logins. A second time on a day is no mistake, but brings no
// gift.
ANSWER(PROTOCOL_TYPE::R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE) {
  using enum AccumulateGiftData::AttendType;
  User& user = session.user();
  Days& days = DaysOf(user);
  std::vector<ItemUnit> rewards;
  if (!days.logins.hasTodays()) {
    days.logins.Take();
    ++days.inARow;
    for (auto [type, count] : {std::pair{Accumulate, days.logins.taken}, {Continuous, days.inARow}}) {
      if (const AccumulateGiftData* gift = AccumulateGiftTBL::GetData(type, count))
        rewards.push_back({gift->rewardItem, gift->rewardItemCount});
    }
    Pay(session, rewards, MailKind::Login);
  }
  session.Reply(kOK, days.logins.taken, days.inARow, Units(rewards), Balances(user));
  SendMarks(session, DayMarks(user));
}
