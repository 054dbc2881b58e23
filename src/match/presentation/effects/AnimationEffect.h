#pragma once

class ClipPlayer;

/// Plays its clips one after another, a while after it is shown.
class AnimationEffect : public Component {
 public:
  void Describe(Fields& f) override { FIELD(DelayTime), FIELD(cliplist); }
  void Play();

  float DelayTime = 0;
  /// The paths of the clips.
  std::vector<std::string> cliplist;

 protected:
  void OnCreate() override;
  void OnEnable() override;
  void OnDisable() override;

 private:
  Ref<ClipPlayer> anim;
};

/// Lets an effect's clip tell a screen that it has ended.
class AnimationEffectEvent : public Component {
 public:
  void Describe(Fields& f) override { METHOD(OnEndEffect); }
  void OnEndEffect() const { onEndEffect(); }

  Callback<> onEndEffect;
};
