#pragma once

namespace TeamManage::PlayerInven {

/// The tabs of the inventory; those of the rosters have the roster's number.
GAME_ENUM(ListState, int, RosterA = 1, RosterB, NonRoster, Staff)

}  // namespace TeamManage::PlayerInven
