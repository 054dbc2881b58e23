#pragma once

#include "economy/equipment/EquipBase.h"
#include "economy/equipment/EquipEvents.h"

/// All equipment of the user, worn or not.
// Partial: only what the login, the main menu and the card screens need.
class EquipManager : public Singleton<EquipManager> {
 public:
  void Initialize() { Clear(); }
  void Clear() { lstEquips.clear(); }

  Ptr<EquipBase> FindEquip(int uID) const;
  /// Empty, and nothing added, for an unknown item or an id that is taken.
  Ptr<EquipBase> AddEquip(int uID, int itemID, int exp, uint8_t transcend);
  Ptr<EquipBase> AddEquip(Ptr<EquipBase> addBase);
  /// What a card wears leaves with it.
  void RemoveEquipByPlayerUID(int playerUID);

  std::vector<Ptr<EquipBase>> lstEquips;
  EquipEventInfo equipEventInfo;
  EquipEventZoneInfo equipEventZoneInfo;
};
