#pragma once

#include "economy/equipment/EquipOptions.h"
#include "economy/equipment/EquipType.h"

/// What the game knows of a kind of equipment.
struct EquipKind {
  static constexpr int kSlots = 6, kNoSlot = -1;

  /// Null for anything but a card's equipment.
  static const EquipKind* Find(EquipType type);
  /// The kind that stands for a slot of a card; null for no slot.
  static const EquipKind* OfSlot(int slot, bool isPitcher);

  EquipType type;
  int slot;
  TeamManage::Equip::EquipFilterType filter;
  const char* icon;
};
