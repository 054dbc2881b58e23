/*
 * Turns the raw fields of a timed bonus into a mode number and two display texts. The methods only
 * read the fields, so they can be called in any order.
 */
#include "economy/events/HotTimeEvent.h"

#include "app/text/TextUtility.h"

using Manage::Utility::GetString;

int HotTimeEvent::GetHotTimeType() const {
  if (btMode == 0) return 0;
  return btMode == 1 && btDetail <= 1 ? 1 + btDetail : -1;
}

std::string HotTimeEvent::GetHotEventName() const {
  constexpr StringId kGold{900936}, kExperience{900937}, kMatches{900938};
  constexpr uint8_t kRewardsMatches = 2;
  if (btType > kRewardsMatches) return {};
  if (btType == kRewardsMatches)
    return Format("[dcdddd]{0} [d7ff00]{1}[dcdddd]/{2}", GetString(kMatches), nPlayCount, nMaxCount);
  // The bonus is added to the normal 100 percent and divided as integers: 100 gives X2, 200 gives
  // X3, and a fraction is dropped.
  return Format("[dcdddd]{0} X{1}", GetString(btType == 0 ? kGold : kExperience), (nValue + 100) / 100);
}

std::string HotTimeEvent::GetRemainTime() const {
  constexpr StringId kDays{929006}, kHours{929007}, kMinutes{929008}, kLeft{900946};
  using Manage::Utility::GetStringFormat;
  TimeSpan time = TimeSpan::FromSeconds(nExpireTime);
  // At most two units are kept: 90000 seconds become 1 day and 1 hour.
  std::string text = time.days() > 0    ? GetStringFormat(kDays, time.days(), time.hours())
                     : time.hours() > 0 ? GetStringFormat(kHours, time.hours(), time.minutes())
                                        : GetStringFormat(kMinutes, time.minutes());
  return Format("{0} {1}", text, GetString(kLeft));
}
