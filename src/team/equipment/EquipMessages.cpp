/*
 * Sends the equipment requests and applies their answers to the user's cards, equipment and
 * balances. An OnRecv function first checks the result and returns a refusal before it reads any
 * further, so a refused request leaves the data alone. After that it reads the fields in the order
 * of the packet, updates the managers and fills the out parameter for the scene. The answer about
 * events differs, as it has no result to check.
 */
#include "team/equipment/EquipMessages.h"

#include "cards/CardManager.h"
#include "cards/CardResults.h"
#include "cards/equipment/EquipManager.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// Returned when the server agreed but the piece cannot be found on this side.
constexpr Result kNoSuchPiece{0, 1002}, kNoSuchPieceToTakeOff{0, 1003};

/// `type` is "0" for a piece that is put on, "1" for one that is taken off.
void TellLog(std::string_view type, const PlayerBase& card, const EquipBase& piece) {
  if (piece.isEQData())
    Log::LogSystem::OnSend_EquipItem_Log(type, card.playerID(), std::to_string(piece.equipType()), piece.itemID(),
                                         std::to_string(piece.grade()));
}

}  // namespace

Result OnSend_R_TEAMCARD_EQUIP_ITEM(int pBaseUID, int eqBaseUID) {
  return Request(R_TEAMCARD_EQUIP_ITEM, pBaseUID, eqBaseUID);
}

Result OnRecv_A_TEAMCARD_EQUIP_ITEM(PacketRead& in, PlayerEquipResultInfo& resultInfo) {
  if (Result result = Answer(R_TEAMCARD_EQUIP_ITEM, in); !result.isOK()) return result;
  // Each variable is initialized in turn, so the reads follow the packet. As arguments of one
  // function call they would have no fixed order.
  int cardUID = in.ReadInt32(), pieceUID = in.ReadInt32(), kind = in.ReadByte();
  resultInfo.player = CardManager::Inst().FindCard(cardUID);
  // The card is checked before OnEquip, so an unknown card does not leave a piece assigned to it.
  if (!resultInfo.player) return Result::Missing;
  Ptr<EquipBase> piece = EquipManager::Inst().OnEquip(pieceUID, cardUID);
  if (!piece) return kNoSuchPiece;
  resultInfo.OnEquip(kind, piece);
  UserBase::Inst().InitPrevExchange();
  TellLog("0", *resultInfo.player, *piece);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_UNEQUIP_ITEM(int pBaseUID, const std::vector<int>& eqUIDs) {
  return Request(R_TEAMCARD_UNEQUIP_ITEM, pBaseUID, Counted<uint8_t>(eqUIDs));
}

Result OnRecv_A_TEAMCARD_UNEQUIP_ITEM(PacketRead& in, PlayerEquipResultInfo& resultInfo) {
  if (Result result = Answer(R_TEAMCARD_UNEQUIP_ITEM, in); !result.isOK()) return result;
  int64_t gold, cash;
  int cardUID;
  in.Into(gold, cash, cardUID);
  std::vector<int> pieceUIDs = in.ReadIDs();

  // The whole packet has been read by now. The balances are stored before the card lookup, so the
  // price paid shows even if the card is missing.
  ApplyBalances(gold, cash);
  resultInfo.player = CardManager::Inst().FindCard(cardUID);
  if (!resultInfo.player) return Result::Missing;
  for (int uID : pieceUIDs) {
    Ptr<EquipBase> piece = EquipManager::Inst().FindEquip(uID);
    // An unknown ID ends the loop. The pieces before it in the list have already been taken off.
    if (!piece) return kNoSuchPieceToTakeOff;
    // If the answer comes a second time, the piece is already off.
    if (piece->playerUniqueID == cardUID) {
      // Must run before UnEquip below, since the test above relies on the piece still pointing to
      // its card.
      resultInfo.UnEquip(piece->equipType(), piece->itemID());
      TellLog("1", *resultInfo.player, *piece);
    }
    EquipManager::Inst().UnEquip(uID);
  }
  return Result::OK;
}

Result OnSend_R_EQUIP_DELETE(const std::vector<int>& eqUIDs) {
  return Request(R_EQUIP_DELETE, Counted<uint8_t>(eqUIDs));
}

Result OnRecv_A_EQUIP_DELETE(PacketRead& in, std::vector<Ptr<EquipBase>>& deleted) {
  if (Result result = Answer(R_EQUIP_DELETE, in); !result.isOK()) return result;
  for (int uID : in.ReadIDs()) {
    // IDs that are not found are skipped. For 4 and 9, with only 9 in stock, `deleted` receives
    // one piece.
    if (Ptr<EquipBase> piece = EquipManager::Inst().RemoveEquip(uID)) deleted.push_back(piece);
  }
  return Result::OK;
}

Result OnSend_R_EQUIP_ITEM_MIX(const std::vector<int>& eqUIDs) {
  return Request(R_EQUIP_ITEM_MIX, Counted<uint8_t>(eqUIDs));
}

Result OnRecv_A_EQUIP_ITEM_MIX(PacketRead& in, Ptr<EquipBase>& made) {
  if (Result result = Answer(R_EQUIP_ITEM_MIX, in); !result.isOK()) return result;
  int uniqueID, itemID, unused;
  int64_t gold, cash;
  // `unused` is passed twice to step over two fields of the packet. Without it, gold and cash
  // would be read from the wrong places.
  in.Into(uniqueID, itemID, unused, gold, unused, cash);
  std::vector<int> usedUp = in.ReadIDs();

  made = EquipManager::Inst().AddEquip(uniqueID, itemID, 0, 0);
  // The server has already used these pieces up, so an ID that is not found here is simply passed
  // over.
  for (int uID : usedUp) EquipManager::Inst().RemoveEquip(uID);
  ApplyBalances(gold, cash);
  return Result::OK;
}

Result OnSend_R_EQUIPEVENT_INFO() { return Request(R_EQUIP_EVENT_INFO); }

Result OnRecv_A_EQUIPEVENT_INFO(PacketRead& in) {
  // Only marks the request as answered. The fields follow at once, and the function returns OK in
  // every case.
  Answered(R_EQUIP_EVENT_INFO);
  int bonusNumber, bonusSeconds, zoneNumber, zoneItem, zoneSeconds;
  uint16_t bonusPercent, zonePoints;
  // The order of the arguments is the order in the packet: first the bonus event, then the zone
  // event.
  in.Into(bonusNumber, bonusPercent, bonusSeconds, zoneNumber, zoneItem, zonePoints, zoneSeconds);
  EquipManager::Inst().equipEventInfo = EquipEventInfo::Of(bonusNumber, bonusPercent, bonusSeconds);
  EquipManager::Inst().SetEventZoneInfo(EquipEventZoneInfo::Of(zoneNumber, zoneItem, zonePoints, zoneSeconds));
  return Result::OK;
}

}  // namespace Net::GProtocol
