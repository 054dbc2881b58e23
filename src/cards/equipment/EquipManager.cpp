#include "cards/equipment/EquipManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/Debug.h"
#include "app/helpers/Lists.h"
#include "cards/CardEquipment.h"

ACCOUNT(EquipManager)

namespace {

auto HasID(int uID) {
  return [uID](const Ptr<EquipBase>& piece) { return piece->uniqueID == uID; };
}

bool IsWornBy(const EquipBase& piece, int playerUID) { return piece.isEquip() && piece.playerUniqueID == playerUID; }

int SlotOf(const EquipBase& piece) { return CardEquipment::ConvertTypeToIndex(piece.enum_EquipType()); }

}  // namespace

EquipEventInfo EquipEventInfo::Of(int evNumber, uint16_t evValue, int remainSecond) {
  if (evNumber < 0) return {};
  EquipEventInfo event{.eventNumber = evNumber, .eventAmount = evValue};
  event.expireTimer.Active(remainSecond);
  return event;
}

EquipEventZoneInfo EquipEventZoneInfo::Of(int evNumber, int evItemUID, uint16_t evNeedPoint, int evRemainTime) {
  if (evNumber < 0) return {};
  EquipEventZoneInfo event{.eventNumber = evNumber, .eventItemUID = evItemUID, .eventNeedPoint = evNeedPoint};
  event.expireTimer.Active(evRemainTime);
  return event;
}

Ptr<EquipBase> EquipManager::FindEquip(int uID) const { return FirstOrEmpty(lstEquips, HasID(uID)); }

Ptr<EquipBase> EquipManager::FindPlayerEquipByItemID(int itemID, int playerUniqueID) const {
  return FirstOrEmpty(lstEquips,
                      [&](const auto& piece) { return IsWornBy(*piece, playerUniqueID) && piece->itemID() == itemID; });
}

EquipManager::Pieces EquipManager::GetNoneEquips() const {
  return Those(lstEquips, [](const auto& piece) { return !piece->isEquip(); });
}

EquipManager::Pieces EquipManager::GetUsedEquips() const {
  return Those(lstEquips, [](const auto& piece) { return piece->isEquip(); });
}

Ptr<EquipBase> EquipManager::AddEquip(int uID, int itemID, int exp, uint8_t transcend) {
  return AddEquip(MakePtr<EquipBase>(uID, itemID, exp, transcend));
}

Ptr<EquipBase> EquipManager::AddEquip(Ptr<EquipBase> addBase) {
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

Ptr<EquipBase> EquipManager::RemoveEquip(int uID) {
  Ptr<EquipBase> piece = FindEquip(uID);
  std::erase(lstEquips, piece);
  return piece;
}

void EquipManager::RemoveEquipByPlayerUID(int playerUID) {
  std::erase_if(lstEquips, [&](const auto& piece) { return IsWornBy(*piece, playerUID); });
}

Ptr<EquipBase> EquipManager::OnEquip(int eqUID, int pbUID) {
  Ptr<EquipBase> worn = FindEquip(eqUID);
  if (!worn) return nullptr;
  std::erase_if(lstEquips, [&](const auto& piece) {
    return piece != worn && IsWornBy(*piece, pbUID) && SlotOf(*piece) == SlotOf(*worn);
  });
  worn->playerUniqueID = pbUID;
  return worn;
}

Ptr<EquipBase> EquipManager::UnEquip(int eqUID) {
  Ptr<EquipBase> piece = FindEquip(eqUID);
  if (piece) piece->playerUniqueID = 0;
  return piece;
}

void EquipManager::UnEquipByPlayerUID(int playerUID) {
  for (const Ptr<EquipBase>& piece : lstEquips) {
    if (IsWornBy(*piece, playerUID)) piece->playerUniqueID = 0;
  }
}

void EquipManager::SetExchangeData(EquipExchangeData data) {
  EquipExchangeData* old = GetExchangeData(data.exchangeKind(), data.exchangeIndex());
  old ? void(*old = data) : lstExchangeDatas.push_back(data);
}

void EquipManager::SetExchangeUserPoint(EquipExchangeType kind, int index, int currPoint) {
  if (EquipExchangeData* slot = GetExchangeData(kind, index)) slot->SetPoint(currPoint);
}

EquipExchangeData* EquipManager::GetExchangeData(EquipExchangeType slotType, int slotNo) {
  return FindIf(lstExchangeDatas, [&](const EquipExchangeData& slot) {
    return slot.exchangeKind() == slotType && slot.exchangeIndex() == slotNo;
  });
}

EquipExchangeData* EquipManager::GetEventData() {
  return FindIf(lstExchangeDatas, [](const EquipExchangeData& slot) { return slot.isEvent(); });
}

void EquipManager::SetEventZoneInfo(const EquipEventZoneInfo& eventZoneInfo) {
  equipEventZoneInfo = eventZoneInfo;
  if (EquipExchangeData* slot = GetEventData()) slot->tblData.rewardItemUID = eventZoneInfo.eventItemUID;
}
