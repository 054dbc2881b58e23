#pragma once

class PlayerBase;

/// Tells which players an item that restores condition or stamina would help.
namespace Season::Recovery {

bool IsInASlump(const PlayerBase& card);
bool IsTired(const PlayerBase& card);
// True if the item would help every one of these cards.
bool CanGainCondition(const std::vector<int>& uniqueIDs);
bool CanGainStamina(const std::vector<int>& uniqueIDs);

}  // namespace Season::Recovery
