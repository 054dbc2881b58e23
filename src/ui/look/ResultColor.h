#pragma once

#include "ui/look/UIColor.h"

/// A win is blue and a loss is red, on every screen.
namespace ResultColor {

inline constexpr UIColor kWin{80, 140, 179}, kLoss{214, 84, 84};
/// Brighter, for texts.
inline constexpr UIColor kWinText{61, 176, 254}, kLossText{247, 60, 60};

}  // namespace ResultColor
