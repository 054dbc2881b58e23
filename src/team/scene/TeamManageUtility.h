#pragma once

#include "team/scene/TeamManageSubScene.h"
#include "ui/boxes/MessageTypes.h"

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

/// The sprite for the grade of a trainer, an item that helps a card grow; empty for no grade.
std::string GetTrainerGradeName(uint8_t trainerGrade);

}  // namespace TeamManage::Utility
