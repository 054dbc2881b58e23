/*
 * Holds one card's daily prices and answers which days count and which was dearest. The pointers
 * it returns point into lst, so adding or sorting days spoils them.
 */
#include "economy/market/prices/WeeklyPrice.h"

#include "engine/base/Date.h"

namespace Auction {

int64_t WeeklyPrice::DayInfo::staticCost() const {
  int64_t unit = 1;
  while (price / unit >= 1000) unit *= 10;
  return unit > 1 ? unit : 100;
}

int WeeklyPrice::DateBefore(int daysAgo) {
  DateTime date = DateTime::Now().AddDays(-daysAgo);
  // Dates in this form compare as plain integers in calendar order.
  return date.year() * 10000 + date.month() * 100 + date.day();
}

void WeeklyPrice::AddAuctionInfo(const DayInfo& info) {
  // Today is one of the seven, so the oldest day kept is six days ago.
  if (info.date >= DateBefore(days - 1)) lst.push_back(info);
}

void WeeklyPrice::Sort() { std::ranges::stable_sort(lst, {}, &DayInfo::date); }

const WeeklyPrice::DayInfo* WeeklyPrice::FindByDate(int date) const {
  auto found = std::ranges::find(lst, date, &DayInfo::date);
  return found != lst.end() ? &*found : nullptr;
}

const WeeklyPrice::DayInfo* WeeklyPrice::GetHighAuctionInfo() const {
  auto high = std::ranges::max_element(lst, {}, &DayInfo::price);
  return high != lst.end() && high->price > 0 ? &*high : nullptr;
}

bool WeeklyPrice::IsMatchingDate() const {
  return std::ranges::any_of(lst, [&](const DayInfo& day) {
    return day.date != todayInfo.date && day.date >= DateBefore(days - 1) && day.date <= DateBefore(0);
  });
}

}  // namespace Auction
