#pragma once

#include "cards/equipment/EquipType.h"
#include "ui/screens/UIBase.h"

class EnchantEquipItem;
class Label;
class PlayerBase;
class Sprite;
namespace Unit {
class PlayerBaseUI;
}

/// A selectable row with a card and the icons of what it wears, three to a line.
class PlayerListItem : public UIBase {
 public:
  static std::string GetIconSprite(EquipType eType);

  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& data);
  /// Marks the row as selected if it shows this card.
  void SetSelect(const Ptr<PlayerBase>& selectPlayerBase);
  void OnClickSelect();

  Callback<const Ptr<PlayerBase>&, bool> onEnchantPlayer;
  Ptr<PlayerBase> playerBase;
  bool isSelect = false;

 private:
  void SetUI();

  Ref<Sprite> sprite_select;
  Ref<Label> label_noEquip;
  std::vector<Ref<Object>> equipmentGroup;
  std::vector<Ref<EnchantEquipItem>> equipmentItem;
  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
};
