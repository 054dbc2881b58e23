/*
 * Keeps at most one object for each effect type in `dicEffect`. `Load` creates it hidden, and the
 * play and stop methods then switch it on and off. `Initialize` loads effects ahead of use, and
 * one that it skips is loaded when it is first played. The type alone is the key, so a path has no
 * effect once its type is loaded.
 */
#include "match/presentation/effects/EffectManager.h"

#include "app/assets/ResourcePathConfig.h"
#include "app/frame/GameSetting.h"
#include "engine/layout/Template.h"

COMPONENT(EffectManager)

namespace {

using namespace ResourcePathConfig;

/// The effects' paths, by type.
constexpr std::string_view kPaths[] = {g_Eff_PitchPowderL,   g_Eff_PitchPowderR,    g_Eff_Hit_Low, g_Eff_Hit_Normal,
                                       g_Eff_Hit_Critical,   g_Eff_Hit_Critical_UI, g_Eff_HomeRun, "",
                                       g_Eff_CollisionTarget};
// At low quality these are not loaded ahead, but on their first play.
constexpr EffectType kLateAtLowQuality[] = {EffectType::HitLow, EffectType::HitCritical, EffectType::HitCritical_UI};

}  // namespace

void EffectManager::Initialize() {
  Destroy();
  bool isLow = GameSetting::gQuality == GameSetting::GrapicQuality::Low;
  for (int number = 0; number < ToInt(EffectType::Max); ++number) {
    auto type = static_cast<EffectType>(number);
    if (!isLow || !Contains(kLateAtLowQuality, type)) Load(type);
  }
}

void EffectManager::Destroy() {
  for (const auto& [type, effect] : dicEffect) ::Destroy(effect);
  // Without this, `Load` would find the destroyed objects and return them.
  dicEffect.Clear();
}

Ref<Object> EffectManager::Load(EffectType type, std::string_view path) {
  if (const Ref<Object>* loaded = dicEffect.Find(type)) return *loaded;
  if (path.empty()) path = At(kPaths, type);
  Ref<Object> effect = path.empty() ? nullptr : Instantiate(LoadTemplate(path));
  // A failed load is not stored, so the next call for this type tries again.
  if (!effect) return {};
  effect->SetActive(false);
  return dicEffect.Add(type, effect);
}

void EffectManager::PlayEffect(EffectType type, std::string_view path) {
  Ref<Object> effect = Load(type, path);
  if (!effect) return;
  effect->SetActive(true);
  // `PlayEffectByIndex` may have left only one child on.
  for (const Ref<Object>& child : effect->childList()) child->SetActive(true);
}

void EffectManager::PlayEffectByPos(EffectType type, std::string_view path, Vec3 pos) {
  Ref<Object> effect = Load(type, path);
  if (!effect) return;
  effect->SetPosition(pos);
  // Needs no path, since the effect is in the map by now.
  PlayEffect(type);
}

void EffectManager::PlayEffectByIndex(EffectType type, std::string_view path, int index) {
  Ref<Object> effect = Load(type, path);
  // An index past the last child leaves the effect as it was, shown or hidden.
  if (!effect || index >= effect->childCount()) return;
  effect->SetActive(true);
  for (int i = 0; i < effect->childCount(); ++i) effect->Child(i)->SetActive(i == index);
}

void EffectManager::StopEffect(EffectType type) {
  if (Ref<Object> effect = dicEffect.Get(type)) effect->SetActive(false);
}

void EffectManager::StopEffect() {
  for (const auto& [type, effect] : dicEffect) StopEffect(type);
}
