#pragma once

#include "match/core/GameSituationType.h"

namespace Unit::Utility {

/// "Double"; "-" for an unknown one.
std::string GetResultFromSituationType(Match::GameSituationType res);
/// With the runs that it batted in.
std::string GetResultFromSituationType(Match::GameSituationType res, int extraValue);

}  // namespace Unit::Utility
