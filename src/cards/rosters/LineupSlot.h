#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;

/// The three lineups of a roster.
enum class LineupKind { Pitcher, WithDH, WithoutDH };

constexpr int kBattingOrderSize = 9, kRotationSize = 5, kPitcherSlotCount = 11;

constexpr LineupKind BattingKind(bool isWithDH) { return isWithDH ? LineupKind::WithDH : LineupKind::WithoutDH; }
constexpr LineupKind KindOf(PlayerPosition position, bool isWithDH) {
  return IsPitcherPosition(position) ? LineupKind::Pitcher : BattingKind(isWithDH);
}
constexpr int SlotCountOf(LineupKind kind) {
  return kind == LineupKind::Pitcher ? kPitcherSlotCount : kind == LineupKind::WithDH ? 14 : 15;
}
constexpr PlayerPosition RoleOfPitcherSlot(int index) {
  if (index < kRotationSize) return PlayerPosition::SP;
  return index < kPitcherSlotCount - 1 ? PlayerPosition::RP : PlayerPosition::CP;
}

/// One place of a lineup. The bench has position `Max`. Despite its name, `DH` also marks the place in which the
/// pitcher bats, in the order without a designated hitter; that place has no card of its own.
struct LineupSlot {
  int uniqueID() const;
  PlayStyle playStyle() const;
  bool isBench() const { return position == PlayerPosition::Max; }

  int index = -1;
  PlayerPosition position = PlayerPosition::None;
  Ptr<PlayerBase> playerBase;
};

using Lineup = std::vector<LineupSlot>;
