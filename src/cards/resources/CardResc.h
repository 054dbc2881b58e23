#pragma once

namespace Unit {
class EffectPlayerCardBGUI;
class EffectPlayerEnchantBorderUI;
class EffectPlayerEnchantMarkUI;
}  // namespace Unit

/// The effect templates of large (`_L`) and small (`_S`) card faces. They are loaded again if their asset bundle was
/// unloaded; a missing one is empty.
namespace Card::Resc {

Ref<Unit::EffectPlayerCardBGUI> uiEffectCardBG_L();
Ref<Unit::EffectPlayerCardBGUI> uiEffectCardBG_S();
Ref<Unit::EffectPlayerEnchantMarkUI> uiEffectEnchantMark_L();
/// The effect of the small enchant mark, although the name says `BG`.
Ref<Unit::EffectPlayerEnchantMarkUI> uiEffectEnchantBG_S();
Ref<Unit::EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_L();
Ref<Unit::EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_S();

}  // namespace Card::Resc
