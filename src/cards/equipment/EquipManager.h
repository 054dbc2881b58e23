#pragma once

#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipEvents.h"
#include "cards/equipment/exchange/EquipExchangeData.h"

/// All equipment of the user, worn or not, and the equipment exchange. There the user gives up spare pieces for points,
/// and each slot gives a reward once it has enough points. An event can add a slot.
class EquipManager : public Singleton<EquipManager> {
 public:
  using Pieces = std::vector<Ptr<EquipBase>>;

  void Clear() { lstEquips.clear(); }

  Ptr<EquipBase> FindEquip(int uID) const;
  /// The piece with this item id that the card wears; null if there is none.
  Ptr<EquipBase> FindPlayerEquipByItemID(int itemID, int playerUniqueID) const;
  Pieces GetNoneEquips() const;
  Pieces GetUsedEquips() const;

  /// Adds nothing and returns null if the item is unknown, or if the user already has a piece with this unique id.
  Ptr<EquipBase> AddEquip(int uID, int itemID, int exp, uint8_t transcend);
  Ptr<EquipBase> AddEquip(Ptr<EquipBase> addBase);
  Ptr<EquipBase> RemoveEquip(int uID);
  /// Removes the equipment that the card wears, because the user has lost the card.
  void RemoveEquipByPlayerUID(int playerUID);

  // These only change who wears a piece; the caller updates the card.
  /// Puts a piece on a card. The piece that the card wore in that slot is lost.
  Ptr<EquipBase> OnEquip(int eqUID, int pbUID);
  Ptr<EquipBase> UnEquip(int eqUID);
  /// Takes everything off that the card wears.
  void UnEquipByPlayerUID(int playerUID);

  /// Stores a slot of the exchange, in place of the one with the same kind and number.
  void SetExchangeData(EquipExchangeData data);
  void SetExchangeUserPoint(EquipExchangeType kind, int index, int currPoint);
  /// Null if the exchange has no such slot.
  EquipExchangeData* GetExchangeData(EquipExchangeType slotType, int slotNo);
  EquipExchangeData* GetEventData();
  /// Stores the event's details, and makes its item the reward of the slot that the event has added to the exchange.
  void SetEventZoneInfo(const EquipEventZoneInfo& eventZoneInfo);

  Pieces lstEquips;
  std::vector<EquipExchangeData> lstExchangeDatas;
  EquipEventInfo equipEventInfo;
  EquipEventZoneInfo equipEventZoneInfo;
};
