#include "standin/deeds/Deeds.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/missions/Packages.h"
#include "standin/modes/Week.h"

USER_KEEPS(Deeds)

namespace StandIn {
namespace {

int CountOf(const Deeds::Counts& counts, Deed deed) { return counts.contains(deed) ? counts.at(deed) : 0; }

}  // namespace

int Deeds::Since(const Counts& start, Deed deed) const { return CountOf(inAll, deed) - CountOf(start, deed); }

int Deeds::Today(Deed deed) const { return On(DayNo(), deed); }

int Deeds::On(int dayNo, Deed deed) const { return In(day, dayNo, deed); }

int Deeds::ThisWeek(Deed deed) const { return InWeek(WeekNo(), deed); }

int Deeds::InWeek(int weekNo, Deed deed) const { return In(week, weekNo, deed); }

int Deeds::In(const Period& period, int no, Deed deed) const {
  if (no == 0) return 0;
  if (no == period.no) return Since(period.counts, deed);
  return no == period.before.no ? CountOf(period.counts, deed) - CountOf(period.before.counts, deed) : 0;
}

void Deeds::Period::Begin(int newNo, const Counts& found) {
  if (no == newNo) return;
  before = *this;
  no = newNo;
  counts = found;
}

void Did(User& user, Deed deed, int times) {
  if (times <= 0) return;
  // This deed no longer counts for a package whose time is over.
  SettlePackages(user);
  Deeds& deeds = user.Of<Deeds>();
  deeds.day.Begin(DayNo(), deeds.inAll);
  deeds.week.Begin(WeekNo(), deeds.inAll);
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
