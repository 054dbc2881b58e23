#include "social/club/buffs/Buffs.h"

#include "social/club/progress/ClubLevelUpTBL.h"
#include "user/items/ClubBuffTBL.h"

namespace Club {

BuffUserData::BuffUserData(int uID, int count, BuffType type)
    : data(ClubBuffTBL::Keep(ClubBuffTBL::GetData(uID))), type(type), count(count) {}

Buffs::Buffs() : buffSlot(ClubLevelUpTBL::maxSlotCount()) {}

void Buffs::UnLock(int clubLevel) {
  const ClubLevelUpData* level = ClubLevelUpTBL::GetData(clubLevel);
  if (!level) return;
  unLockSlotCount = level->buffSlotCount;
  for (int index = 0; BuffSlot & slot : buffSlot) slot.isLock = index++ >= unLockSlotCount;
}

bool Buffs::Equip(int idx, int uID, int remainSec) {
  if (!HasIndex(buffSlot, idx) || buffSlot[idx].isLock) return false;
  buffSlot[idx].buffID = uID;
  buffSlot[idx].expireTimer.Active(remainSec);
  return true;
}

void Buffs::ResetSlot() {
  for (BuffSlot& slot : buffSlot) slot.buffID = 0;
}

void Buffs::Add(BuffUserData buff) {
  if (buff.data) lstBuff.push_back(std::move(buff));
}

void Buffs::SetBuffType() {
  for (BuffUserData& buff : lstBuff) {
    bool isInSlot = FindIf(buffSlot, [&](const BuffSlot& slot) { return slot.buffID == buff.data->uID; });
    buff.type = isInSlot ? BuffType::Use : BuffType::Wait;
  }
}

void Buffs::SetBuffEmptyList() {
  for (const BuffSlot& slot : buffSlot) {
    if (!FindIf(lstBuff, [&](const BuffUserData& buff) { return buff.data->uID == slot.buffID; }))
      Add({slot.buffID, 0});
  }
  SetBuffType();
}

const ClubBuffData* Buffs::GetBuffSlotByType(ClubBuffType type) const {
  for (const BuffSlot& slot : buffSlot) {
    const ClubBuffData* buff = slot.isEqiup() ? ClubBuffTBL::GetData(slot.buffID) : nullptr;
    if (buff && buff->buffType == type) return buff;
  }
  return nullptr;
}

}  // namespace Club
