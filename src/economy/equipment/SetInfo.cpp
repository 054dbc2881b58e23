/*
 * Tracks the chosen card and the chosen piece. There are three places for a piece, and each setter
 * that chooses one empties the other two, so the choices replace each other. Choosing the same
 * thing again takes it back.
 */
#include "economy/equipment/SetInfo.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "economy/equipment/EquipManager.h"

namespace PlayerEquipManage {

int SetInfo::CardInfo::uID() const { return player ? player->uniqueID : 0; }

bool SetInfo::CardInfo::isSetEquip() const { return player && player->equipment->GetSetCount() > 0; }

void SetInfo::SetPlayer(const Ptr<PlayerBase>& player) {
  selCardInfo.player = player;
  // This piece was looked up on the previous card, so it must not outlive the change.
  playerModeEQBase = nullptr;
}

void SetInfo::ResetSelPlayer() {
  SetPlayer(nullptr);
  playerSetInfo = {};
}

void SetInfo::SetSelectEquip(const Ptr<EquipBase>& piece) {
  playerModeEQBase = equipModeEQBase = nullptr;
  // Compares pointers, so this is about the very same piece and not another of the same item.
  equipBase = piece == equipBase ? nullptr : piece;
}

void SetInfo::SetPlayerModeItemID(int itemID) {
  equipBase = equipModeEQBase = nullptr;
  playerModeEQBase = OtherWorn(playerModeEQBase, itemID);
}

void SetInfo::SetEquipModeItemID(int itemID) {
  equipBase = playerModeEQBase = nullptr;
  equipModeEQBase = OtherWorn(equipModeEQBase, itemID);
}

Ptr<EquipBase> SetInfo::OtherWorn(const Ptr<EquipBase>& chosen, int itemID) const {
  // Must see the old choice, which is why the callers clear only the other two beforehand. A
  // different item is looked up among what the selected card wears, and gives null if it wears
  // none.
  if (chosen && chosen->itemID() == itemID) return nullptr;
  return EquipManager::Inst().FindPlayerEquipByItemID(itemID, selPlayerUID());
}

}  // namespace PlayerEquipManage
