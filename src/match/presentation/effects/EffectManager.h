#pragma once

GAME_ENUM(EffectType, int, PitchPowderL, PitchPowderR, HitLow, HitNormal, HitCritical, HitCritical_UI, HomeRun, Flash,
          CollisionTarget, Max)

/// Owns one object for each visual effect of a match, which it shows and hides. `path` says from where to load an
/// effect that is not loaded yet; without it, the effect comes from its usual place. A missing effect plays nothing.
class EffectManager : public Component {
 public:
  void Initialize();
  void Destroy();

  void PlayEffect(EffectType type, std::string_view path = {});
  void PlayEffectByPos(EffectType type, Vec3 pos) { PlayEffectByPos(type, {}, pos); }
  void PlayEffectByPos(EffectType type, std::string_view path, Vec3 pos);
  /// Shows only one of the effect's children.
  void PlayEffectByIndex(EffectType type, int index) { PlayEffectByIndex(type, {}, index); }
  void PlayEffectByIndex(EffectType type, std::string_view path, int index);
  void StopEffect(EffectType type);
  void StopEffect();

 private:
  Ref<Object> Load(EffectType type, std::string_view path = {});

  Map<EffectType, Ref<Object>> dicEffect;
};
