#pragma once

#include "net/Result.h"
#include "user/results/CardResults.h"
#include "user/results/DraftSelectInfo.h"
#include "user/results/ItemResults.h"

class PacketRead;

// What came out of a pack. Each gives `Missing` when that is nothing.
namespace Net::GProtocol {

/// Whichever of these messages brings what was bought or opened.
void AwaitContents();

Result OnRecv_E_CARD_OPEN(PacketRead& in, CardOpenInfo& openInfo);
Result OnRecv_E_STAFF_OPEN(PacketRead& in, StaffCardOpenInfo& openInfo);
/// `selCard` is a copy of the card that was picked last.
Result OnRecv_E_CARD_SELECT(PacketRead& in, DraftSelectInfo& selectInfo, Ptr<PlayerBase>& selCard);
/// Takes the card in that slot, counted from 1, out of a select draft.
Result OnSend_N_CARD_SELECT(int slot);
// These leave the money to the caller.
Result OnRecv_E_PACKAGE_OPEN(PacketRead& in, ItemOpenInfo& openInfo);
Result OnRecv_E_MONEYPACK_OPEN(PacketRead& in, ItemOpenInfo& openInfo);
Result OnRecv_E_PIECEBOX_OPEN(PacketRead& in, ItemOpenInfo& openInfo);

/// Whether the item is one that the inventory does not list.
bool IsCancelInvenNotice(const ItemTBLData& item);

}  // namespace Net::GProtocol
