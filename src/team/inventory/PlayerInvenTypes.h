#pragma once

namespace TeamManage::PlayerInven {

/// The tabs of the inventory. The values of `RosterA` and `RosterB` are the numbers of these rosters.
GAME_ENUM(ListState, int, RosterA = 1, RosterB, NonRoster, Staff)

}  // namespace TeamManage::PlayerInven
