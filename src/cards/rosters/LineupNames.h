#pragma once

#include "cards/PlayerEnums.h"

struct LineupSlot;

namespace TeamManage::Utility {

/// The name of a pitching slot; "--" if there is no such slot.
std::string GetLineupItemPitcherName(int slotIndex);
/// The name of a batter's position, or of the bench for `PlayerPosition::Max`; "-" for `None`.
std::string GetLineupItemBatterPositionName(PlayerPosition batterpos);
/// The name of any slot, whether it is for a pitcher or for a batter.
std::string GetLineupItemName(const LineupSlot& slot);

}  // namespace TeamManage::Utility
