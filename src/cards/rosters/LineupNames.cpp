#include "cards/rosters/LineupNames.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/LineupSlot.h"
#include "cards/utility/PlayerUtility.h"

namespace TeamManage::Utility {

std::string GetLineupItemPitcherName(int slotIndex) {
  constexpr StringId kStartingPitcher{900026};
  bool isStarter = slotIndex >= 0 && slotIndex < kRotationSize;
  return isStarter ? Manage::Utility::GetString(kStartingPitcher)
                   : Manage::Utility::GetLineupPositionPitcherName(slotIndex);
}

std::string GetLineupItemBatterPositionName(PlayerPosition batterpos) {
  constexpr StringId kBench{818001};
  if (batterpos == PlayerPosition::None) return "-";
  return batterpos == PlayerPosition::Max ? Manage::Utility::GetString(kBench)
                                          : Manage::Utility::GetPositionNameENG(batterpos);
}

std::string GetLineupItemName(const LineupSlot& slot) {
  if (IsPitcherPosition(slot.position)) return GetLineupItemPitcherName(slot.index);
  bool isPitchersTurn = slot.playerBase && slot.playerBase->isPitcher();
  return GetLineupItemBatterPositionName(isPitchersTurn ? PlayerPosition::P : slot.position);
}

}  // namespace TeamManage::Utility
