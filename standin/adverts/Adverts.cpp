/*
 * Counts watched adverts by day or by week, and decides whether the last one pays for a reward.
 * `Spend` renews the counts itself; `IsOpen` and `WriteLimits` are const and rely on an earlier
 * `Renew`.
 */
#include "standin/adverts/Adverts.h"

#include "net/PacketWriter.h"
#include "standin/Seconds.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"

USER_KEEPS(Adverts)

namespace StandIn {

int Adverts::Limit::secondsToWait() const { return SecondsUntil(readyAt); }

void Adverts::Renew() {
  // Today's number is stored while the old one is compared, so the views are cleared once per day.
  // `readyAt` is left alone: a wait goes on into the new day.
  if (std::exchange(dayNo, DayNo()) != DayNo()) {
    for (Limit& limit : counted) limit.views = 0;
  }
  if (std::exchange(weekNo, WeekNo()) != WeekNo()) {
    for (Limit& limit : timed) limit.views = 0;
    bingo.views = 0;
    board = {};
  }
}

bool Adverts::Spend(Limit& limit, ADCategory category) {
  Renew();
  // The exchange stands first, so an advert is used up whatever the other checks say, and can't
  // pay twice.
  if (std::exchange(completed, ADCategory::None) != category || !limit.hasViews() || limit.secondsToWait() > 0)
    return false;
  ++limit.views;
  limit.readyAt = DateTime::UtcNow().AddSeconds(waitSeconds);
  return true;
}

bool Adverts::IsOpen(int slot) const {
  constexpr int kOpenAtOnce = 5, kScatter = 7;
  // With more than 7 slots, slot 1 gets the rank 7 and opens after three views, as 7 < 3 + 5.
  // `HasIndex` must come before the board is read.
  return HasIndex(board.lstBingo, slot) && board.lstBingo[slot] != ADBingoData::BingoItemState::Complete &&
         slot * kScatter % ADBingoData::slotCount < bingo.views + kOpenAtOnce;
}

void Adverts::WriteLimits(PacketWriter& out) const {
  out.WriteCount<uint8_t>(counted.size());
  for (int type = 0; const Limit& limit : counted)
    out.Write(type++, true, limit.mostViews, limit.views, limit.secondsToWait());
  out.WriteCount<uint8_t>(timed.size());
  for (int type = 0; const Limit& limit : timed) out.Write(type++, limit.hasViews(), limit.secondsToWait());
  out.Write(true, bingo.mostViews, bingo.views, SecondsLeftInWeek(), bingo.secondsToWait());
}

}  // namespace StandIn
