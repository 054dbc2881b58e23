#pragma once

#include "economy/equipment/EquipBase.h"
#include "economy/equipment/EquipEvents.h"
#include "economy/equipment/exchange/EquipExchangeData.h"

/// All equipment of the user, worn or not, and his exchange slots.
class EquipManager : public Singleton<EquipManager> {
 public:
  using Pieces = std::vector<Ptr<EquipBase>>;

  void Clear() { lstEquips.clear(); }

  Ptr<EquipBase> FindEquip(int uID) const;
  /// What that card wears.
  Ptr<EquipBase> FindPlayerEquipByItemID(int itemID, int playerUniqueID) const;
  Pieces GetNoneEquips() const;
  Pieces GetUsedEquips() const;

  /// Empty, and nothing added, for an unknown item or an id that is taken.
  Ptr<EquipBase> AddEquip(int uID, int itemID, int exp, uint8_t transcend);
  Ptr<EquipBase> AddEquip(Ptr<EquipBase> addBase);
  Ptr<EquipBase> RemoveEquip(int uID);
  /// What a card wears leaves with it.
  void RemoveEquipByPlayerUID(int playerUID);

  // These leave the card itself alone.
  /// What the card wore in the same slot is used up.
  Ptr<EquipBase> OnEquip(int eqUID, int pbUID);
  Ptr<EquipBase> UnEquip(int eqUID);
  /// Everything that card wears.
  void UnEquipByPlayerUID(int playerUID);

  /// Replaces the slot of that kind and number.
  void SetExchangeData(EquipExchangeData data);
  void SetExchangeUserPoint(EquipExchangeType kind, int index, int currPoint);
  /// Null for a slot that is not open.
  EquipExchangeData* GetExchangeData(EquipExchangeType slotType, int slotNo);
  EquipExchangeData* GetEventData();
  /// The event's slot then gives the event's item.
  void SetEventZoneInfo(const EquipEventZoneInfo& eventZoneInfo);

  Pieces lstEquips;
  std::vector<EquipExchangeData> lstExchangeDatas;
  EquipEventInfo equipEventInfo;
  EquipEventZoneInfo equipEventZoneInfo;
};
