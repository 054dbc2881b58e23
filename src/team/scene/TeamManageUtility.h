#pragma once

#include "cards/PlayerEnums.h"
#include "team/scene/TeamManageSubScene.h"
#include "ui/boxes/MessageTypes.h"

class PlayerBase;

namespace TeamManage::Utility {

/// The sub-title in the top bar.
Text GetCurrSceneName(TeamManageSubScene::Type type);

/// The price of roster B; -1 for a kind of money that it does not cost.
struct RosterPrice {
  int64_t money = -1, cash = -1;
};
std::optional<RosterPrice> GetRosterBPrice();
/// Says that roster B must be bought first, and for how much; false when it is not on sale.
bool Open_Offer_RosterB(dgMsgInvoke onAction);
/// Asks whether to pay for roster B.
void Open_Buy_RosterB(dgMsgInvoke onAction);
/// Handles the answer to either question: buys the roster if the user can pay.
void OnMsgRosterAdd(MsgID id);

/// Names the growth that comes next for the card: rank-up, awakening or potential. Returns `enhance` if that is an
/// enchant, or if there is no card.
StringId GetNextGrowthName(const Ptr<PlayerBase>& card, StringId enhance);

/// The sprite for the grade of a trainer, an item that helps a card grow; empty for no grade.
std::string GetTrainerGradeName(uint8_t trainerGrade);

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
