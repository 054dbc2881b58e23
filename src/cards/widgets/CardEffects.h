#pragma once

#include "engine/scene/FieldList.h"
#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

struct CardLook;
struct PlayerDefineEnchantData;
struct StaffDefineKindData;

namespace Unit {

/// Holds several effects, and shows the one that a table names for the card, if any.
class CardEffectSwitch : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(kindType, goEffects); }
  void Init() override { Reset(); }
  void Reset();

  UnitEnum::CardKind kindType{};
  std::vector<Ref<Object>> goEffects;

 protected:
  void Show(std::string_view large, std::string_view small);
};

/// The effect behind a player's photo.
class EffectPlayerCardBGUI : public CardEffectSwitch {
 public:
  void Apply(int cardKind, bool isAwakening);
  void Apply(const CardLook* look);
};

/// The effect on the border of an enchanted card.
class EffectPlayerEnchantBorderUI : public CardEffectSwitch {
 public:
  void Apply(int enchantNo);
  void Apply(const PlayerDefineEnchantData* row);
};

/// The effect on the enchant or rank badge.
class EffectPlayerEnchantMarkUI : public CardEffectSwitch {
 public:
  void Apply(int enchantNo);
  void Apply(const PlayerDefineEnchantData* row);
};

/// The effect behind a staff member's photo.
class EffectStaffCardBGUI : public CardEffectSwitch {
 public:
  void Apply(int cardKind);
  void Apply(const StaffDefineKindData* row);
};

}  // namespace Unit
