#pragma once

#include "economy/equipment/EquipBase.h"
#include "economy/equipment/EquipEvents.h"
#include "economy/equipment/exchange/EquipExchangeData.h"

/// All equipment of the user, worn or not, and their slots of the equipment exchange.
class EquipManager : public Singleton<EquipManager> {
 public:
  using Pieces = std::vector<Ptr<EquipBase>>;

  void Clear() { lstEquips.clear(); }

  Ptr<EquipBase> FindEquip(int uID) const;
  /// The piece of that item which the card wears, or null.
  Ptr<EquipBase> FindPlayerEquipByItemID(int itemID, int playerUniqueID) const;
  Pieces GetNoneEquips() const;
  Pieces GetUsedEquips() const;

  /// Adds nothing and gives null for an unknown item, or for an id that is taken.
  Ptr<EquipBase> AddEquip(int uID, int itemID, int exp, uint8_t transcend);
  Ptr<EquipBase> AddEquip(Ptr<EquipBase> addBase);
  Ptr<EquipBase> RemoveEquip(int uID);
  /// Removes a card's equipment along with the card.
  void RemoveEquipByPlayerUID(int playerUID);

  // These only change who wears a piece; the caller updates the card.
  /// Puts a piece on a card. The piece that the card wore in that slot is lost.
  Ptr<EquipBase> OnEquip(int eqUID, int pbUID);
  Ptr<EquipBase> UnEquip(int eqUID);
  /// Takes everything off that the card wears.
  void UnEquipByPlayerUID(int playerUID);

  /// Replaces the slot of that kind and number.
  void SetExchangeData(EquipExchangeData data);
  void SetExchangeUserPoint(EquipExchangeType kind, int index, int currPoint);
  /// Null for a slot that is not open.
  EquipExchangeData* GetExchangeData(EquipExchangeType slotType, int slotNo);
  EquipExchangeData* GetEventData();
  /// Also makes the event's item the reward of the event's slot.
  void SetEventZoneInfo(const EquipEventZoneInfo& eventZoneInfo);

  Pieces lstEquips;
  std::vector<EquipExchangeData> lstExchangeDatas;
  EquipEventInfo equipEventInfo;
  EquipEventZoneInfo equipEventZoneInfo;
};
