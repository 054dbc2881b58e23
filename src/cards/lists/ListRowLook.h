#pragma once

#include "ui/look/CustomColor.h"

class Sprite;

namespace TeamManage::PlayerInven {
/// A list of players or staff has two sets of columns, and shows one of them at a time.
GAME_ENUM(CardInfoGroup, int, TypeA = 1, TypeB)
inline CardInfoGroup Other(CardInfoGroup group) {
  return group == CardInfoGroup::TypeA ? CardInfoGroup::TypeB : CardInfoGroup::TypeA;
}
}  // namespace TeamManage::PlayerInven

/// How the rows of player and staff lists show that something is on or off.
struct ListRowLook {
  void Describe(Fields& f);
  Color ColorOf(bool isOn) const { return isOn ? Color(CustomColor::Color_07) : offColor; }
  void ShowLock(const Ref<Sprite>& icon, bool isLocked) const;

  /// The default suits a light row.
  Color offColor = CustomColor::Color_01;
  /// The opacity of an open padlock. Below 1 it fades, so that the closed ones stand out.
  float unlockedAlpha = 1;
};
