#pragma once

#include "engine/scene/Fields.h"
#include "engine/ui/Ease.h"

GAME_ENUM(Repeat, uint8_t, Once, Loop, PingPong)

/// Moves one value from `from` to `to`. It waits while disabled or hidden.
class Tween : public Component {
 public:
  void Describe(Fields& f) override;

  /// Plays from the beginning, forwards.
  void Restart();
  // These continue from the tween's current moment, and enable it.
  void PlayForward() { Play(true); }
  void PlayReverse() { Play(false); }
  void Play(bool forward);
  void Stop() { playing_ = false; }
  /// Shows the start of the current direction.
  void ResetToBeginning();
  /// Shows the end of the current direction and stops, without `onFinished`.
  void JumpToEnd();
  bool isPlaying() const { return playing_ && enabled(); }
  float factor() const { return factor_; }

  float duration = 1, delay = 0;
  Ease ease = Ease::Linear;
  Repeat repeat = Repeat::Once;
  bool realTime = true;
  /// Restarts whenever it is shown or enabled.
  bool playOnEnable = true;
  Event onFinished;

 protected:
  virtual void Apply(float eased) = 0;
  void OnEnable() override;
  void OnAnimate() override;

 private:
  void Sample(float factor);

  float factor_ = 0, waited_ = 0;
  bool playing_ = false, forward_ = true, enabling_ = false;
};

/// A tween of the value that `Self::Read` gets from an object and `Self::Write` sets.
template <class Self, class Value>
class TweenOf : public Tween {
 public:
  void Describe(Fields& f) override {
    Tween::Describe(f);
    FIELD(from);
    FIELD(to);
  }

  /// Moves the value once, from what it is now to `to`. Ends what an earlier tween of this kind was doing to the
  /// object, and drops its `onFinished`.
  static Ref<Self> Begin(Object& object, float duration, Value to, Ease ease = Ease::Out) {
    Value from = Self::Read(object);
    Ref<Self> tween = object.GetOrAdd<Self>();
    tween->from = from;
    tween->to = to;
    tween->duration = duration;
    tween->delay = 0;
    tween->ease = ease;
    tween->repeat = Repeat::Once;
    tween->playOnEnable = false;
    tween->onFinished.Clear();
    tween->Restart();
    return tween;
  }

  Value from, to;

 protected:
  TweenOf(Value from, Value to) : from(from), to(to) {}
  void Apply(float eased) override {
    if constexpr (std::is_same_v<Value, Color>) {
      Self::Write(object(), eased == 1 ? to : Lerp(from, to, eased));
    } else {
      Self::Write(object(), from * (1 - eased) + to * eased);
    }
  }
};

/// The alpha of a widget without children, or else of the object's panel, so that the children fade too. A missing
/// panel is added.
struct TweenAlpha : TweenOf<TweenAlpha, float> {
  TweenAlpha() : TweenOf(0, 1) {}
  static float Read(Object& object);
  static void Write(Object& object, float alpha);
};

/// The colour of the object's widget.
struct TweenColor : TweenOf<TweenColor, Color> {
  TweenColor() : TweenOf(Color::White(), Color::White()) {}
  static Color Read(Object& object);
  static void Write(Object& object, Color color);
};

/// The local position, which counts from the place that the layout gave.
struct TweenPosition : TweenOf<TweenPosition, Vec3> {
  TweenPosition() : TweenOf(Vec3(0), Vec3(0)) {}
  static Vec3 Read(Object& object) { return object.localPosition; }
  static void Write(Object& object, Vec3 position) { object.localPosition = position; }
};

struct TweenScale : TweenOf<TweenScale, Vec3> {
  TweenScale() : TweenOf(Vec3(1), Vec3(1)) {}
  static Vec3 Read(Object& object) { return object.localScale; }
  /// A layout may leave out z, which then counts as 1.
  static void Write(Object& object, Vec3 scale) { object.localScale = {scale.x, scale.y, scale.z == 0 ? 1 : scale.z}; }
};

/// Degrees, counter-clockwise on the screen.
struct TweenRotation : TweenOf<TweenRotation, float> {
  TweenRotation() : TweenOf(0, -360) {}
  static float Read(Object& object) { return glm::degrees(glm::roll(object.localRotation)); }
  static void Write(Object& object, float angle) { object.SetLocalAngles({0, 0, angle}); }
};
