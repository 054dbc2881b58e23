#pragma once

#include "ui/look/UIColor.h"

/// A win is blue and a loss is red, on every screen but the record of the versus mode.
namespace ResultColor {

inline constexpr UIColor kWin{80, 140, 179}, kLoss{214, 84, 84};

}  // namespace ResultColor
