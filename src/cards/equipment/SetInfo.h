#pragma once

#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipOptions.h"

class PlayerBase;

namespace PlayerEquipManage {

GAME_ENUM(StepType, int, PlayerSelect, EquipSelect, Max)

/// What the user has chosen on the page where a card gets its equipment. Only one piece is chosen at a time: in the
/// list, or among those that the card wears.
class SetInfo {
 public:
  struct CardInfo {
    int uID() const;
    bool isValid() const { return uID() > 0; }
    /// Whether the card wears enough pieces of any set of equipment to get the set's bonus.
    bool isSetEquip() const;

    Ptr<PlayerBase> player;
  };

  const Ptr<PlayerBase>& selPlayer() const { return selCardInfo.player; }
  int selPlayerUID() const { return selCardInfo.uID(); }
  bool isSelPlayer() const { return selCardInfo.isValid(); }
  bool isSetEquip() const { return selCardInfo.isSetEquip(); }
  const PlayerEquipData* eqItemData() const { return equipBase ? equipBase->equipData.get() : nullptr; }
  int eqItemID() const { return equipBase ? equipBase->itemID() : 0; }
  bool isEQData() const { return eqItemData(); }
  bool isWornItem() const { return wornEQBase && wornEQBase->isValid(); }

  void SetPlayer(const Ptr<PlayerBase>& player);
  /// Chooses no card, and resets the filter and the sort of the card list.
  void ResetSelPlayer();
  /// Chooses a piece in the list, or none if it was chosen already.
  void SetSelectEquip(const Ptr<EquipBase>& piece);
  /// Chooses a piece that the card wears, or none if it was chosen already.
  void SetWornItemID(int itemID);

  CardInfo selCardInfo;
  TeamManage::PlayerSetInfo playerSetInfo;
  /// The piece chosen in the list.
  Ptr<EquipBase> equipBase;
  /// The piece chosen on the card.
  Ptr<EquipBase> wornEQBase;
  TeamManage::Equip::EquipSortType equipSortType = TeamManage::Equip::EquipSortType::High;
  TeamManage::Equip::EquipFilterType equipFilterType = TeamManage::Equip::EquipFilterType::All;
  StepType stepType = StepType::PlayerSelect;
};

}  // namespace PlayerEquipManage
