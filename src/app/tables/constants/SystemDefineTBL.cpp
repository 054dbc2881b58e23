/*
 * Fills the `SystemDefine` variables from one table row and answers whether a moment falls in the
 * night hours. `Load` passes each cell with its position to `AddData`, which picks the variable.
 * Until then the defaults in the header apply.
 */
#include "app/tables/constants/SystemDefineTBL.h"

#include "app/helpers/Debug.h"
#include "engine/base/Date.h"

TABLE(SystemDefineTBL)

bool SystemDefine::IsLocalPushInNight(int64_t second) {
  int hour = DateTime::Now().AddSeconds(static_cast<double>(second)).hour();
  // The night runs past midnight, so either condition is enough: with 21 and 8, hours 23 and 7 are
  // night, but 8 is not.
  return hour < LocalPushNightEndHour || hour >= LocalPushNightStartHour;
}

bool SystemDefineTBL::Load() {
  return ReadRows([this, isFirst = true](const Row& row) mutable {
    // The flag is true for the first row only; later rows are ignored.
    if (!std::exchange(isFirst, false)) return;
    for (int i = 0; i < row.size(); ++i) {
      if (!AddData(i, row.Float(i))) Debug::LogErrorFormat("[TBL] {0} : data({1}) add failed!", ToString(), i);
    }
  });
}

bool SystemDefineTBL::AddData(int index, float value) {
  using namespace SystemDefine;
  // The waiting times are forced into a usable range: 5 becomes 10 and 90 becomes 60.
  if (index == 0) NetworkLatencyTime = std::clamp(value, 10.f, 60.f);
  if (index == 1) SeasonAutoStartDelay = std::clamp(value, 0.1f, 10.f);
  if (index == 2) SeasonAutoResultDelay = std::clamp(value, 0.1f, 10.f);
  if (index == 3) LocalPushAllowShop = value == 1;
  if (index == 4) LocalPushAllowTraining = value == 1;
  if (index == 5) LocalPushNightStartHour = TruncToInt(value);
  if (index == 6) LocalPushNightEndHour = TruncToInt(value);
  // A cell after the seventh sets nothing and makes `Load` log an error.
  return index >= 0 && index <= 6;
}
