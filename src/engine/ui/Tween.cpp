/*
 * Advances a factor between 0 and 1 by the frame's time and passes it, eased, to `Apply`. `Play`
 * sets the direction and enables the tween, `OnAnimate` moves it, and every change of the factor
 * goes through `Sample`.
 */
#include "engine/ui/Tween.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Widget.h"

COMPONENT(TweenAlpha)
COMPONENT(TweenColor)
COMPONENT(TweenPosition)
COMPONENT(TweenScale)
COMPONENT(TweenRotation)

void Tween::Describe(Fields& f) { FIELDS(duration, delay, ease, repeat, realTime, playOnEnable, onFinished); }

void Tween::OnEnable() {
  // While `Play` itself enables the tween, `enabling_` prevents a restart that would lose the
  // current moment.
  if (playOnEnable && !enabling_) Restart();
}

void Tween::Restart() {
  Play(true);
  ResetToBeginning();
}

void Tween::Play(bool forward) {
  if (!playing_) waited_ = 0;
  forward_ = forward;
  playing_ = enabling_ = true;
  SetEnabled(true);
  enabling_ = false;
}

void Tween::ResetToBeginning() {
  waited_ = 0;
  Sample(forward_ ? 0 : 1);
}

void Tween::JumpToEnd() {
  playing_ = false;
  Sample(forward_ ? 1 : 0);
}

void Tween::Sample(float factor) {
  factor_ = factor;
  Apply(Eased(ease, factor));
}

void Tween::OnAnimate() {
  if (!playing_) return;
  float seconds = realTime ? Time::realDelta : Time::delta;
  // Only the rest of the frame moves the value: with a delay of 0.5, 0.4 waited and a frame of
  // 0.25, 0.1 is waited and 0.15 played.
  float waiting = std::clamp(delay - waited_, 0.f, seconds);
  waited_ += waiting;
  if (waiting == seconds) return;

  // Progress counts along the current direction, and a duration of 0 finishes at once. For a
  // ping-pong at 0.9 going forwards, 0.3 more gives 1.2: one lap is complete, the direction flips
  // and the factor becomes 0.8.
  float done = (forward_ ? factor_ : 1 - factor_) + (duration > 0 ? (seconds - waiting) / duration : 1);
  if (repeat == Repeat::Once && done > 1 - 1e-5f) {
    JumpToEnd();
    return onFinished.Raise(object());
  }
  float laps = std::floor(done);
  if (repeat == Repeat::PingPong && std::fmod(laps, 2.f) == 1) forward_ = !forward_;
  Sample(forward_ ? done - laps : 1 - (done - laps));
}

float TweenAlpha::Read(Object& object) {
  // Looks in the same places as `Write`, so that `Begin` starts from the alpha in use.
  if (Ref<Panel> panel = object.Get<Panel>()) return panel->alpha;
  return object.children().empty() ? TweenColor::Read(object).a : 1;
}

void TweenAlpha::Write(Object& object, float alpha) {
  alpha = std::clamp(alpha, 0.f, 1.f);
  Ref<Widget> widget = object.Get<Widget>();
  if (widget && object.children().empty() && !object.Get<Panel>()) {
    widget->color.a = alpha;
  } else {
    object.GetOrAdd<Panel>()->alpha = alpha;
  }
}

Color TweenColor::Read(Object& object) {
  Ref<Widget> widget = object.Get<Widget>();
  return widget ? widget->color : Color::White();
}

void TweenColor::Write(Object& object, Color color) {
  if (Ref<Widget> widget = object.Get<Widget>()) widget->color = color;
}
