#include "cards/equipment/SetInfo.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipManager.h"

namespace PlayerEquipManage {

int SetInfo::CardInfo::uID() const { return player ? player->uniqueID : 0; }

bool SetInfo::CardInfo::isSetEquip() const { return player && player->equipment->GetSetCount() > 0; }

void SetInfo::SetPlayer(const Ptr<PlayerBase>& player) {
  selCardInfo.player = player;
  wornEQBase = nullptr;
}

void SetInfo::ResetSelPlayer() {
  SetPlayer(nullptr);
  playerSetInfo = {};
}

void SetInfo::SetSelectEquip(const Ptr<EquipBase>& piece) {
  wornEQBase = nullptr;
  equipBase = piece == equipBase ? nullptr : piece;
}

void SetInfo::SetWornItemID(int itemID) {
  equipBase = nullptr;
  bool isChosen = wornEQBase && wornEQBase->itemID() == itemID;
  wornEQBase = isChosen ? nullptr : EquipManager::Inst().FindPlayerEquipByItemID(itemID, selPlayerUID());
}

}  // namespace PlayerEquipManage
