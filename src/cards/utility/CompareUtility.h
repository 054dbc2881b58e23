#pragma once

#include "cards/PlayerBase.h"

struct ItemData;
class StaffBase;

/// The orders of every sortable list: `Sort(cards, Manage::Utility::CompareByOverRall)`.
namespace Manage::Utility {

/// Whether both are the same person, who can be in a lineup only once. A user-created player matches only himself.
bool IsSamePerson(const PlayerBase& left, const PlayerBase& right);
bool IsSamePerson(const PlayerBase& player, const StaffBase& staff);

using CardComparer = int(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right);

// High first, or low first with `_Down`; then by name.
CardComparer CompareByOverRall, CompareByOverRall_Down;
CardComparer CompareByPrice, CompareByPrice_Down;
CardComparer CompareByTrainingPhase, CompareByTrainingPhase_Down;
CardComparer CompareByTrainingCount, CompareByTrainingCount_Down;
CardComparer CompareByEnchantPoint_Down;
// Sorts by experience, the highest first, or the lowest first with `Low`. Equal cards are sorted by price in the same
// direction.
CardComparer CompareByEnchantPoint, CompareAwakeningHighEXP, CompareAwakeningLowEXP;
// Low first, then by name.
CardComparer CompareByPosition, CompareByMainPosition;

// Low first; cards with the same value count as equal.
CardComparer CompareByName, CompareByEnchant, CompareByUniqueID, CompareByPlayerID, CompareByTeam, CompareByYear;
CardComparer CompareByRecharter, CompareByLocked;
// High first; cards with the same value count as equal.
CardComparer DesCompareByName, ComparePlayerHighOverall, ComparePlayerLatest, CompareByRoster;
CardComparer CompareBatterContact, CompareBatterRContact, CompareBatterLContact, CompareBatterPower;
CardComparer CompareBatterSpeed, ComparePitcherPower, ComparePitcherControl;
int CompareTargetStats(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right, PlayerAddStat statType);

/// Sorts by overall, name, enchant level and unique id, all but the name from high to low. So the newest of equal cards
/// comes first.
CardComparer GetMultiCompare;
/// Keeps the copies of one player together.
CardComparer GetMultiCompareForEnchant;
/// Sorts by enchant level, name, team, position and unique id, all but the name from high to low.
CardComparer GetAuctionCompare;

// An item without an equipment row comes last.
int CompareEquipmentLatest(const Ptr<ItemData>& left, const Ptr<ItemData>& right);
int CompareEquipmentHigh(const Ptr<ItemData>& left, const Ptr<ItemData>& right);
int CompareEquipmentType(const Ptr<ItemData>& left, const Ptr<ItemData>& right);

int CompareString(std::string_view left, std::string_view right);

/// The first gives the players with that main position, the second all pitchers or all batters.
CardList GetFilterPlayers(const CardList& players, PlayerPosition pos);
CardList GetFilterPlayers(const CardList& players, bool bPitcher);

}  // namespace Manage::Utility
