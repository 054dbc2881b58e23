#pragma once

class PlayerBase;

/// Whom the items help that restore condition and stamina.
namespace Season::Recovery {

bool IsInASlump(const PlayerBase& card);
bool IsTired(const PlayerBase& card);
// Whether none of these cards would waste the item.
bool CanGainCondition(const std::vector<int>& uniqueIDs);
bool CanGainStamina(const std::vector<int>& uniqueIDs);

}  // namespace Season::Recovery
