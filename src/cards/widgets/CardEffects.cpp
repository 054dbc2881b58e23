/*
 * Switches a card widget's effect objects so that those whose name matches the table's choice for
 * the card are on. Each `Apply` finds its row, by key or as passed in, and hands the row's large
 * and small effect names to the shared `Show`; without a row it calls `Reset`, which turns the
 * effects off. `Init` resets too, so a fresh widget shows none until `Apply` runs.
 */
#include "cards/widgets/CardEffects.h"

#include "cards/resources/CardUtility.h"
#include "cards/staff/StaffDefineKindTBL.h"
#include "cards/tables/PlayerDefineEnchantTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::EffectPlayerCardBGUI)
COMPONENT(Unit::EffectPlayerEnchantBorderUI)
COMPONENT(Unit::EffectPlayerEnchantMarkUI)
COMPONENT(Unit::EffectStaffCardBGUI)

namespace Unit {

void CardEffectSwitch::Reset() {
  for (const Ref<Object>& effect : goEffects) UIUtil::SetActive(effect, false);
}

void CardEffectSwitch::Show(std::string_view large, std::string_view small) {
  using enum UnitEnum::CardKind;
  if (goEffects.empty()) return;
  SetActive(true);
  // `kindType` picks the name: with large "A" and small "B", a `SmallCard` turns on B, and a
  // `FrontCard` or `BackCard` A. Other kinds ask for "-".
  std::string_view name = kindType == SmallCard ? small : kindType == FrontCard || kindType == BackCard ? large : "-";
  // An empty entry counts as no match, so its name isn't read.
  for (const Ref<Object>& effect : goEffects) UIUtil::SetActive(effect, effect && effect->name == name);
}

void EffectPlayerCardBGUI::Apply(int cardKind, bool isAwakening) {
  Apply(Card::Utility::GetCardLook(cardKind, isAwakening));
}

void EffectPlayerCardBGUI::Apply(const CardLook* look) {
  look ? Show(look->frontEffectTemplate, look->smallEffectTemplate) : Reset();
}

void EffectPlayerEnchantBorderUI::Apply(int enchantNo) { Apply(PlayerDefineEnchantTBL::GetData(enchantNo)); }

void EffectPlayerEnchantBorderUI::Apply(const PlayerDefineEnchantData* row) {
  row ? Show(row->effectEnchantBorder_L, row->effectEnchantBorder_S) : Reset();
}

void EffectPlayerEnchantMarkUI::Apply(int enchantNo) { Apply(PlayerDefineEnchantTBL::GetData(enchantNo)); }

void EffectPlayerEnchantMarkUI::Apply(const PlayerDefineEnchantData* row) {
  row ? Show(row->effectEnchantIcon_L, row->effectEnchantIcon_S) : Reset();
}

void EffectStaffCardBGUI::Apply(int cardKind) { Apply(StaffDefineKindTBL::Find(cardKind)); }

void EffectStaffCardBGUI::Apply(const StaffDefineKindData* row) {
  row ? Show(row->frontEffectPrefab, row->smallEffectPrefab) : Reset();
}

}  // namespace Unit
