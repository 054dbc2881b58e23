#pragma once

GAME_ENUM(EffectType, int, PitchPowderL, PitchPowderR, HitLow, HitNormal, HitCritical, HitCritical_UI, HomeRun, Flash,
          CollisionTarget, Max)

/// Shows and hides the visual effects of a match, with one object for each. `path` says from where to load an effect
/// that is not loaded yet; without it, the effect comes from its usual place. A missing effect shows nothing.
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
