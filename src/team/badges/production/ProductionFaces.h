#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/Picture.h"

class MaterialPlayerItemUIs;
class MaterialTrophyItemUI;
class PlayerMaterial;
struct TeamAbilityInfo;
struct TeamAbilityMaterial;

// The panel that shows the selected badge has four faces. How far the user has come with the badge decides which one is
// shown.

/// The recipe, and what it still needs.
struct TeamAbilityManufacture {
  void Describe(Fields& f);
  void Apply(const TeamAbilityInfo& info, const Callback<const PlayerMaterial&>& onClickItem) const;

  std::vector<Ref<MaterialTrophyItemUI>> lstTrophy;
  Ref<MaterialPlayerItemUIs> lstPlayer;
  Ref<Label> label_Need;
  Ref<Button> button_Right;
};

/// The price of a badge that is bought.
struct TeamAbilityBMManufacture {
  void Apply(const TeamAbilityInfo& info) const;

  Ref<Picture> texture_ItemIcon;
  Ref<Label> label_ItemCount, label_Right;
  RECORD_FIELDS(texture_ItemIcon, label_ItemCount, label_Right)
};

/// The time that is left, and then the badge to collect.
struct TeamAbilityProgress {
  void Apply(const TeamAbilityInfo& info) const;
  /// Redraws only the time.
  void Update(const TeamAbilityInfo& info) const;

  Ref<Sprite> sprite_Sandglass;
  Ref<Label> label_Manufacturing, label_RemainTime, label_Time, label_Right;
  RECORD_FIELDS(sprite_Sandglass, label_Manufacturing, label_RemainTime, label_Time, label_Right)
};

/// Shows an owned badge, and whether the roster wears it.
struct TeamAbilityComplete {
  void Apply(const TeamAbilityInfo& info) const;

  Ref<Object> sprite_Equip, sprite_EquipAble;
  Ref<Label> label_Equip;
  RECORD_FIELDS(sprite_Equip, sprite_EquipAble, label_Equip)
};
