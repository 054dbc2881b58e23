#pragma once

#include "league/VersusTypes.h"

struct VersusRateInfo;

// The texts that several versus screens show.
namespace Versus {

/// Empty for a mode that is not ranked.
Text GetModeTitle(eModeType mode);
/// Names what a match is played for: rank points, promotion to the next class, or staying in the class.
StringId GetStakeTitle(eBalanceType stake);
/// Wins, losses and draws.
std::string GetRecordText(const VersusRateInfo& rate);
std::string GetPointText(int point);

}  // namespace Versus
