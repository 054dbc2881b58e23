#include "standin/days/EventDays.h"

#include "social/missions/MissionRefusals.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"
#include "standin/menu/Marks.h"
#include "standin/modes/Week.h"

namespace StandIn {

int EventDays::BeganOn(User& user) const {
  int day = (DayNo() - DaysOf(user).firstDay) % cycle_;
  return day < length_ ? DayNo() - day : 0;
}

int EventDays::SecondsLeft(User& user) const {
  int began = BeganOn(user);
  return began == 0 ? 0 : TruncToInt((TimeSpan::FromDays(began + length_) - SinceFirstWeek()).totalSeconds());
}

Days::Gifts& EventDays::GiftsOf(User& user) const {
  Days& days = DaysOf(user);
  int index = type_ == EventGiftData::AttendType::Week ? 0 : 1;
  int current = BeganOn(user);
  if (std::exchange(days.eventNos[index], current) != current) days.events[index] = {};
  return days.events[index];
}

const EventGiftData* EventDays::NextGift(User& user) const {
  const Days::Gifts& gifts = GiftsOf(user);
  return BeganOn(user) == 0 || gifts.hasTodays() ? nullptr : EventGiftTBL::GetData(type_, gifts.taken + 1);
}

static void GiveGift(Session& session, const EventDays& event, ADCategory advert) {
  constexpr uint8_t kNoAdvert = 2;
  User& user = session.user();
  const EventGiftData* gift = event.NextGift(user);
  if (!gift) {
    session.Reply(Net::GProtocol::ClaimRefusal::ReceivedBefore);
    return SendMarks(session, DayMarks(user));
  }
  if (!gift->isDaily && std::exchange(user.Of<Adverts>().completed, ADCategory::None) != advert)
    return session.Reply(kNoAdvert);
  Days::Gifts& gifts = event.GiftsOf(user);
  gifts.Take();
  std::vector<ItemUnit> rewards = gift->lstItem;
  std::ranges::copy(gift->lstBonusItem, std::back_inserter(rewards));
  Pay(session, rewards, MailKind::Login);
  session.Reply(kOK, uint8_t(gifts.taken), Units(rewards), Balances(user));
  SendMarks(session, DayMarks(user));
}

}  // namespace StandIn

ANSWER(PROTOCOL_TYPE::R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY) {
  StandIn::GiveGift(session, StandIn::kWeeklyEvent, ADCategory::Attendance_7Days);
}

ANSWER(PROTOCOL_TYPE::R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY) {
  StandIn::GiveGift(session, StandIn::kPeriodEvent, ADCategory::Attendance_14Days);
}
