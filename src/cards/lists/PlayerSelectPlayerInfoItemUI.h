#pragma once

#include "cards/equipment/EquipType.h"
#include "cards/widgets/CardUI.h"

class EquipGradeIconItemUI;
class EquipUnit;
class Sprite;
class ToolTip;
namespace Unit {
class PlayerBaseUI;
}

/// A selectable card with an icon for each of its six equipment slots.
class PlayerSelectPlayerInfoItemUI : public CardUI {
 public:
  using Worn = std::vector<EquipUnit*>;

  // Null when the card wears nothing in that slot, or nothing of that kind.
  static const EquipUnit* FindEquipUnit(int index, bool isPitcher, const Worn& list);
  static const EquipUnit* IsValidEquip(EquipType type, const Worn& list);

  void Describe(Fields& f) override;
  using CardUI::Apply;
  void Apply(const Ptr<PlayerBase>& card) override;
  using CardUI::SetSelected;
  void SetSelected(bool on);

  void OnCardClick();
  /// Calls `onPressEvent`, if it is set, and right after it `onReleaseEvent`. When the finger lifts,
  /// `OnLongPressRelease` calls `onReleaseEvent` again.
  void OnLongPress();
  void OnLongPressRelease();

 private:
  void SetEquipIcons(const PlayerBase& card);

  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  std::vector<Ref<EquipGradeIconItemUI>> uiEquipIcons;
  Ref<Sprite> sprite_Selected;
  Ref<ToolTip> toolTip_RegisterBan;
  bool isPress = false;
};
