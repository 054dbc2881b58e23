#pragma once

#include "match/core/GameSituationType.h"

namespace Unit::Utility {

/// The name of a play, such as "Double"; "-" for an unknown one.
std::string GetResultFromSituationType(Match::GameSituationType res);
/// The name of a play, followed by the runs batted in (`extraValue`).
std::string GetResultFromSituationType(Match::GameSituationType res, int extraValue);

}  // namespace Unit::Utility
