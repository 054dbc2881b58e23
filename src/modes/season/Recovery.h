#pragma once

class PlayerBase;

/// Tells which players need an item that restores their condition or stamina.
namespace Season::Recovery {

bool IsInASlump(const PlayerBase& card);
bool IsTired(const PlayerBase& card);
// True if the item would help every one of these cards.
bool CanGainCondition(const std::vector<int>& uniqueIDs);
bool CanGainStamina(const std::vector<int>& uniqueIDs);

}  // namespace Season::Recovery
