#pragma once

class PlayerBase;

namespace TeamManage::Utility {

/// Names the growth that comes next for the card: rank-up, awakening or potential. Returns `enhance` if that is an
/// enchant, or if there is no card.
StringId GetNextGrowthName(const Ptr<PlayerBase>& card, StringId enhance);

}  // namespace TeamManage::Utility

/// How other screens open team management on one of the user's cards.
namespace TeamManage::App::Utility {

constexpr int noneRosterNo = 0;

// The next sub-scene opens on this roster and this card, and then clears both.
inline int rosterNo = noneRosterNo;
inline Ptr<PlayerBase> selPlayer;
void ClearSelPlayer();

/// The first roster that the card is in.
int GetRosterNo(const PlayerBase& card);

// These show a toast if the user no longer has the card.
void ChangeToEquipment(int uID, bool bCheckRosterNo);
/// Leads to the growth that comes next for the card: enchant, rank-up, awakening or potential.
void MoveToEnchant(int uniqueId, int roster);
void MoveToTraining(int uniqueId, int roster);
void MoveToPotential(int uniqueId, int roster);
void OnRosterMove();

}  // namespace TeamManage::App::Utility
