#pragma once

#include "engine/base/Date.h"
#include "engine/services/Preferences.h"

/// What the user does not want to see again today, each under a key of its own.
namespace HiddenToday {

inline int DayOfYear() {
  DateTime today = DateTime::Now();
  return (today - DateTime(today.year(), 1, 1)).days() + 1;
}

inline void Add(std::string_view key) { Preferences::SetInt(key, DayOfYear()); }
inline bool Contains(std::string_view key) { return Preferences::GetInt(key) == DayOfYear(); }

}  // namespace HiddenToday
