/*
 * Remembers the day on which each name was first noted; noting it again changes nothing.
 */
#include "bench/days/Firsts.h"

void Firsts::Note(std::string_view what, int day) {
  if (DayOf(what)) return;
  Entry& entry = At(entries_, count_++);
  // At most 31 characters fit, since what() needs a closing zero.
  if (what.size() >= entry.name.size()) throw GameError(Format("too long a name: {0}", what));
  what.copy(entry.name.data(), what.size());
  entry.day = day;
}

std::optional<int> Firsts::DayOf(std::string_view what) const {
  const auto entry = std::ranges::find(all(), what, &Entry::what);
  return entry == all().end() ? std::nullopt : std::optional(entry->day);
}
