#pragma once

namespace Unit {
class EffectPlayerCardBGUI;
class EffectPlayerEnchantBorderUI;
class EffectPlayerEnchantMarkUI;
}  // namespace Unit

/// The effect templates of large (`_L`) and small (`_S`) card faces, loaded again when their bundle has gone; empty
/// when one is missing.
namespace Card::Resc {

Ref<Unit::EffectPlayerCardBGUI> uiEffectCardBG_L();
Ref<Unit::EffectPlayerCardBGUI> uiEffectCardBG_S();
Ref<Unit::EffectPlayerEnchantMarkUI> uiEffectEnchantMark_L();
/// The small enchant mark, whatever its name says.
Ref<Unit::EffectPlayerEnchantMarkUI> uiEffectEnchantBG_S();
Ref<Unit::EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_L();
Ref<Unit::EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_S();

}  // namespace Card::Resc
