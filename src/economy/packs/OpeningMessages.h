#pragma once

#include "cards/CardResults.h"
#include "economy/items/ItemResults.h"
#include "economy/packs/DraftSelectInfo.h"
#include "net/Result.h"

class PacketRead;

// Messages that say what came out of a pack. The parsers return `Missing` if a message has no contents.
namespace Net::GProtocol {

/// Makes the user wait for the message with the contents of what they have bought or opened.
void AwaitContents();

Result OnRecv_E_CARD_OPEN(PacketRead& in, CardOpenInfo& openInfo);
Result OnRecv_E_STAFF_OPEN(PacketRead& in, StaffCardOpenInfo& openInfo);
/// In a draft, the user picks one of a few cards at each step. `selCard` is a copy of the card that was picked last.
Result OnRecv_E_CARD_SELECT(PacketRead& in, DraftSelectInfo& selectInfo, Ptr<PlayerBase>& selCard);
/// Picks a card of the current draft; slots count from 1.
Result OnSend_N_CARD_SELECT(int slot);
// These leave it to the caller to apply the new balances in `openInfo`.
Result OnRecv_E_PACKAGE_OPEN(PacketRead& in, ItemOpenInfo& openInfo);
Result OnRecv_E_MONEYPACK_OPEN(PacketRead& in, ItemOpenInfo& openInfo);
Result OnRecv_E_PIECEBOX_OPEN(PacketRead& in, ItemOpenInfo& openInfo);

/// Whether the inventory doesn't list the item, so that it needs no notice mark there.
bool IsCancelInvenNotice(const ItemTBLData& item);

}  // namespace Net::GProtocol
