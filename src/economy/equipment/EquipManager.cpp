/*
 * Keeps the list of owned pieces free of duplicate ids and of pieces without table rows. Both ways
 * of adding end in the same checked overload, which looks the id up through FindEquip first.
 */
#include "economy/equipment/EquipManager.h"

#include "app/helpers/Debug.h"

Ptr<EquipBase> EquipManager::FindEquip(int uID) const {
  auto* found = FindIf(lstEquips, [&](const Ptr<EquipBase>& piece) { return piece->uniqueID == uID; });
  return found ? *found : nullptr;
}

Ptr<EquipBase> EquipManager::AddEquip(int uID, int itemID, int exp, uint8_t transcend) {
  return AddEquip(MakePtr<EquipBase>(uID, itemID, exp, transcend));
}

Ptr<EquipBase> EquipManager::AddEquip(Ptr<EquipBase> addBase) {
  // The piece already in the list stays as it is, and the new one is dropped.
  if (Ptr<EquipBase> old = FindEquip(addBase->uniqueID)) {
    Debug::LogErrorFormat("[EQUIP] equip is exists! {0}, Org({1},{2}), New({3})", old->uniqueID, old->itemID(),
                          old->equipID(), addBase->itemID());
    return nullptr;
  }
  if (!addBase->isValid()) {
    Debug::LogErrorFormat("[EQUIP] build is failed! ({0},{1})", addBase->uniqueID, addBase->itemID());
    return nullptr;
  }
  return lstEquips.emplace_back(std::move(addBase));
}

void EquipManager::RemoveEquipByPlayerUID(int playerUID) {
  std::erase_if(lstEquips,
                [&](const Ptr<EquipBase>& piece) { return piece->isEquip() && piece->playerUniqueID == playerUID; });
}
