/*
 * Loads the effect templates of card faces on first use and keeps them in file-level references.
 * Each accessor pairs one reference with one asset name and leaves the work to Cached. Callers
 * receive the shared template itself, not a copy.
 */
#include "cards/resources/CardResc.h"

#include "app/assets/AssetLoader.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/widgets/CardEffects.h"

namespace Card::Resc {
namespace {

using namespace Unit;

Ref<EffectPlayerCardBGUI> cardBG_L, cardBG_S;
Ref<EffectPlayerEnchantMarkUI> enchantMark_L, enchantMark_S;
Ref<EffectPlayerEnchantBorderUI> enchantBorder_L, enchantBorder_S;

template <class T>
Ref<T> Cached(Ref<T>& cache, std::string_view name) {
  // The reference is tested on each call, so one that has become empty is filled again. A load
  // that finds nothing is not remembered either: the next call tries once more.
  if (!cache) {
    auto root = AssetLoader::LoadAsset<Object>("UIPlayerCard", Format("CardEffect/{0}", name));
    cache = GameObjectUtil::FindChildInComponent<T>(root);
  }
  return cache;
}

}  // namespace

Ref<EffectPlayerCardBGUI> uiEffectCardBG_L() { return Cached(cardBG_L, "Eff_PlayerCardBG_L"); }
Ref<EffectPlayerCardBGUI> uiEffectCardBG_S() { return Cached(cardBG_S, "Eff_PlayerCardBG_S"); }

Ref<EffectPlayerEnchantMarkUI> uiEffectEnchantMark_L() {
  return Cached(enchantMark_L, "Eff_PlayerEnchantMarkItemUI_L");
}
Ref<EffectPlayerEnchantMarkUI> uiEffectEnchantBG_S() { return Cached(enchantMark_S, "Eff_PlayerEnchantMarkItemUI_S"); }

Ref<EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_L() {
  return Cached(enchantBorder_L, "Eff_PlayerEnchanBorderItemUI_L");
}
Ref<EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_S() {
  return Cached(enchantBorder_S, "Eff_PlayerEnchanBorderItemUI_S");
}

}  // namespace Card::Resc
