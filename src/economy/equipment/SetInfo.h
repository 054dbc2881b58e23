#pragma once

#include "economy/equipment/EquipBase.h"

class PlayerBase;

namespace PlayerEquipManage {

/// What is chosen on the equipment page.
// Partial: only what the login, the main menu and the card screens need.
struct SetInfo {
  struct CardInfo {
    Ptr<PlayerBase> player;
  };

  const Ptr<PlayerBase>& selPlayer() const { return selCardInfo.player; }
  const PlayerEquipData* eqItemData() const { return equipBase ? equipBase->equipData.get() : nullptr; }
  int eqItemID() const { return equipBase ? equipBase->itemID() : 0; }
  bool isEQData() const { return eqItemData(); }

  CardInfo selCardInfo;
  /// The piece chosen in the list.
  Ptr<EquipBase> equipBase;
};

}  // namespace PlayerEquipManage
