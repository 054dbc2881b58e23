#pragma once

#include "app/helpers/ExpireTimer.h"

struct ClubBuffData;
enum class ClubBuffType : int;

namespace Club {

GAME_ENUM(BuffType, int, Use, Wait, Shop)

/// A buff that the club owns. In one of the club's slots it helps all members for some time.
struct BuffUserData {
  BuffUserData(int uID, int count, BuffType type = BuffType::Wait);

  Ptr<const ClubBuffData> data;
  BuffType type;
  int count;
};

struct BuffSlot {
  bool isEqiup() const { return buffID > 0; }

  int buffID = 0;
  bool isLock = true;
  ExpireTimer expireTimer;
};

/// The buffs of one club, and the slots in which they work. A buff stays in effect until a message from the server
/// empties its slot.
class Buffs {
 public:
  Buffs();

  void Initialize(int clubLevel) { UnLock(clubLevel); }
  /// Opens as many slots as a club of this level has, and locks the others.
  void UnLock(int clubLevel);
  /// False for a slot that is not open; buff 0 empties the slot.
  bool Equip(int idx, int uID, int remainSec);
  void ResetSlot();

  /// Ignores a buff that the table does not know.
  void Add(BuffUserData buff);
  void Clear() { lstBuff.clear(); }
  /// Marks each listed buff as in use or waiting.
  void SetBuffType();
  /// Adds to `lstBuff` the buffs that still work in a slot, although the club has no more of them in store. Then marks
  /// which buffs are in use.
  void SetBuffEmptyList();

  /// Null unless a slot holds a buff of this kind. If several do, the first slot counts.
  const ClubBuffData* GetBuffSlotByType(ClubBuffType type) const;

  std::vector<BuffUserData> lstBuff;
  std::vector<BuffSlot> buffSlot;
  int unLockSlotCount = 0;
};

}  // namespace Club
