#pragma once

#include "match/core/GameSituationType.h"

namespace Unit::Utility {

/// The name of a play, such as "Double"; "-" for an unknown one.
std::string GetResultFromSituationType(Match::GameSituationType res);
/// The same with the runs batted in, which are `extraValue`.
std::string GetResultFromSituationType(Match::GameSituationType res, int extraValue);

}  // namespace Unit::Utility
