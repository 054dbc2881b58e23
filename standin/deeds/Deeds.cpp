#include "standin/deeds/Deeds.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"

USER_KEEPS(Deeds)

namespace StandIn {
namespace {

int CountOf(const Deeds::Counts& counts, Deed deed) { return counts.contains(deed) ? counts.at(deed) : 0; }

}  // namespace

int Deeds::Since(const Counts& start, Deed deed) const { return CountOf(inAll, deed) - CountOf(start, deed); }

int Deeds::Today(Deed deed) const { return On(DayNo(), deed); }

int Deeds::On(int dayNo, Deed deed) const { return day.no == dayNo ? Since(day.counts, deed) : 0; }

int Deeds::ThisWeek(Deed deed) const { return InWeek(WeekNo(), deed); }

int Deeds::InWeek(int weekNo, Deed deed) const { return week.no == weekNo ? Since(week.counts, deed) : 0; }

void Did(User& user, Deed deed, int times) {
  if (times <= 0) return;
  Deeds& deeds = user.Of<Deeds>();
  if (deeds.day.no != DayNo()) deeds.day = {DayNo(), deeds.inAll};
  if (deeds.week.no != WeekNo()) deeds.week = {WeekNo(), deeds.inAll};
  deeds.inAll[deed] += times;
  deeds.latest[deed] += times;
}

void Did(User& user, const PlayedMatch& match) {
  Did(user, Deed::Game);
  Did(user, match.mode);
  Did(user, Deed::Win, match.isWon);
  Did(user, Deed::Hit, match.hits);
  Did(user, Deed::Homerun, match.homeruns);
  Did(user, Deed::Strikeout, match.strikeouts);
}

}  // namespace StandIn
