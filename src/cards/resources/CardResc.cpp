#include "cards/resources/CardResc.h"

#include "app/assets/AssetLoader.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/widgets/CardEffects.h"

namespace Card::Resc {
namespace {

using namespace Unit;

Ref<EffectPlayerCardBGUI> m_EffectCardBG_L, m_EffectCardBG_S;
Ref<EffectPlayerEnchantMarkUI> m_EffectEnchantMark_L, m_EffectEnchantBG_S;
Ref<EffectPlayerEnchantBorderUI> m_EffectEnchantBorder_L, m_EffectEnchantBorder_S;

template <class T>
Ref<T> Cached(Ref<T>& cache, std::string_view name) {
  if (!cache) {
    auto root = AssetLoader::LoadAsset<Object>("UIPlayerCard", Format("CardEffect/{0}", name));
    cache = GameObjectUtil::FindChildInComponent<T>(root);
  }
  return cache;
}

}  // namespace

Ref<EffectPlayerCardBGUI> uiEffectCardBG_L() { return Cached(m_EffectCardBG_L, "Eff_PlayerCardBG_L"); }
Ref<EffectPlayerCardBGUI> uiEffectCardBG_S() { return Cached(m_EffectCardBG_S, "Eff_PlayerCardBG_S"); }

Ref<EffectPlayerEnchantMarkUI> uiEffectEnchantMark_L() {
  return Cached(m_EffectEnchantMark_L, "Eff_PlayerEnchantMarkItemUI_L");
}
Ref<EffectPlayerEnchantMarkUI> uiEffectEnchantBG_S() {
  return Cached(m_EffectEnchantBG_S, "Eff_PlayerEnchantMarkItemUI_S");
}

Ref<EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_L() {
  return Cached(m_EffectEnchantBorder_L, "Eff_PlayerEnchanBorderItemUI_L");
}
Ref<EffectPlayerEnchantBorderUI> uiEffectEnchantBorder_S() {
  return Cached(m_EffectEnchantBorder_S, "Eff_PlayerEnchanBorderItemUI_S");
}

}  // namespace Card::Resc
