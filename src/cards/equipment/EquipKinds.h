#pragma once

#include "cards/equipment/EquipOptions.h"
#include "cards/equipment/EquipType.h"

/// What the game knows about a kind of equipment.
struct EquipKind {
  static constexpr int kSlots = 6, kNoSlot = -1;

  /// Null for types that aren't a player's equipment, such as uniforms.
  static const EquipKind* Find(EquipType type);
  /// The kind of equipment for a slot of a card; null for a slot that doesn't exist.
  static const EquipKind* OfSlot(int slot, bool isPitcher);

  EquipType type;
  int slot;
  TeamManage::Equip::EquipFilterType filter;
  const char* icon;
};
