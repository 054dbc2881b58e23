#pragma once

#include "modes/versus/VersusTypes.h"

struct VersusRateInfo;

// The texts that several versus screens show.
namespace Versus {

/// Empty for a mode that is not ranked.
Text GetModeTitle(eModeType mode);
/// With the year by the device's clock.
std::string GetSeasonTitle(int seasonNo);
/// Wins, losses and draws.
std::string GetRecordText(const VersusRateInfo& rate);
std::string GetPointText(int point);

}  // namespace Versus
