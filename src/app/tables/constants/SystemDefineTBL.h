#pragma once

#include "app/tables/Table.h"

/// Waiting times, in seconds, and the rules for local notifications.
namespace SystemDefine {

inline float NetworkLatencyTime = 20;
inline float SeasonAutoStartDelay = 2, SeasonAutoResultDelay = 2;
inline bool LocalPushAllowShop = false, LocalPushAllowTraining = false;
inline int LocalPushNightStartHour = 21, LocalPushNightEndHour = 8;

/// Whether it is night, in local time, `second` seconds from now.
bool IsLocalPushInNight(int64_t second);

}  // namespace SystemDefine

/// Sets the variables of `SystemDefine` from the first line of the table, which has one number for each.
class SystemDefineTBL : public CustomTable<SystemDefineTBL> {
 public:
  static bool AddData(int index, float value);

 private:
  bool Load() override;
};
