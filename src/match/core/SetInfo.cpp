/*
 * Returns the rules to their defaults. The new value is built in full before it is assigned, so
 * the fields to keep are still read from the old one.
 */
#include "match/core/SetInfo.h"

#include "app/frame/Config.h"

namespace Match {

void SetInfo::Reset() {
  *this = {.gameInning = kRegulationInnings,
           .gameMaxInning = Config::gameMaxInning,
           .gameLevel = gameLevel,
           .startInningType = startInningType,
           .finishInning = finishInning,
           .finishInningType = finishInningType,
           .isWithDH = true};
}

}  // namespace Match
