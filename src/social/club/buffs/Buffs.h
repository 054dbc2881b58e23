#pragma once

#include "app/helpers/ExpireTimer.h"

struct ClubBuffData;
enum class ClubBuffType : int;

namespace Club {

GAME_ENUM(BuffType, int, Use, Wait, Shop)

/// A buff that the club owns.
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

/// The buffs of one club, and the slots in which they work. A buff counts until a message empties its slot.
class Buffs {
 public:
  Buffs();

  void Initialize(int clubLevel) { UnLock(clubLevel); }
  /// Opens the slots of that level and locks the others.
  void UnLock(int clubLevel);
  /// False for a slot that is not open; buff 0 empties the slot.
  bool Equip(int idx, int uID, int remainSec);
  void ResetSlot();

  /// Ignores a buff that the table does not know.
  void Add(BuffUserData buff);
  void Clear() { lstBuff.clear(); }
  /// Marks each listed buff as in use or waiting.
  void SetBuffType();
  /// Adds the buffs that are in a slot but of which the club has none left, and marks which are in use.
  void SetBuffEmptyList();

  /// Null unless a slot holds a buff of that kind; the lower slot counts.
  const ClubBuffData* GetBuffSlotByType(ClubBuffType type) const;

  std::vector<BuffUserData> lstBuff;
  std::vector<BuffSlot> buffSlot;
  int unLockSlotCount = 0;
};

}  // namespace Club
