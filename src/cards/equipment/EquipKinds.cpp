#include "cards/equipment/EquipKinds.h"

namespace {

using Filter = TeamManage::Equip::EquipFilterType;
using enum EquipType;

// All kinds of equipment. If two of them share a slot, `OfSlot` returns the first.
constexpr EquipKind kKinds[] = {
    {BatterGoggles, 0, Filter::BatterGoggles, "TM_ICON_001"},
    {Bat, 1, Filter::Bat, "TM_ICON_004"},
    {BatterGlove, 2, Filter::BatterGlove, "TM_ICON_002"},
    {BatterDefGlove, 3, Filter::BatterDefGlove, "TM_ICON_006"},
    {ElbowGuard, 4, Filter::BatterGuard, "TM_ICON_003"},
    {AnkleGuard, 4, Filter::BatterGuard, "TM_ICON_003"},
    {BatterSpikes, 5, Filter::BatterSpikes, "TM_ICON_007"},
    {PitcherGoggles, 0, Filter::PitcherGoggles, "TM_ICON_001"},
    {PitcherBubblegum, 1, Filter::PitcherBubblegum, "TM_ICON_009"},
    {PitcherNecklace, 2, Filter::PitcherNecklace, "TM_ICON_010"},
    {PitcherGlove, 3, Filter::PitcherGlove, "TM_ICON_006"},
    {PitcherRosinbag, 4, Filter::PitcherRosinbag, "TM_ICON_005"},
    {PitcherSpikes, 5, Filter::PitcherSpikes, "TM_ICON_007"},
    // No card wears these two.
    {BatterNecklace, EquipKind::kNoSlot, Filter::BatterGoggles, "TM_ICON_010"},
    {BatterGuard, EquipKind::kNoSlot, Filter::BatterGuard, "TM_ICON_003"},
};

constexpr bool IsPitcherKind(EquipType type) { return type >= PitcherGoggles; }

}  // namespace

const EquipKind* EquipKind::Find(EquipType type) {
  return FindIf(kKinds, [&](const EquipKind& kind) { return kind.type == type; });
}

const EquipKind* EquipKind::OfSlot(int slot, bool isPitcher) {
  if (slot < 0) return nullptr;
  return FindIf(kKinds,
                [&](const EquipKind& kind) { return kind.slot == slot && IsPitcherKind(kind.type) == isPitcher; });
}
