/*
 * Draws an enchant level as background, text and effect, all chosen anew by Apply.
 */
#include "team/growth/widgets/EnchantMarkUI.h"

#include "cards/resources/CardUtility.h"
#include "cards/widgets/CardEffects.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EnchantMarkUI)

void EnchantMarkUI::Describe(Fields& f) { FIELDS(sprite_EnchantBG, label_Enchant); }

void EnchantMarkUI::Apply(int enchant) {
  using namespace Card::Utility;
  SetCardIcon(sprite_EnchantBG, GetEnchantBG(enchant, Size::Large, false));
  UIUtil::SetLabel(label_Enchant, GetEnchantText(enchant));
  // The effect is optional: if the template yields no item, the mark keeps its plain background
  // and text.
  if (auto effItem = UIUtil::GetFromTemplate(object(), GetEffectEnchantBG(Size::Large))) effItem->Apply(enchant);
}
