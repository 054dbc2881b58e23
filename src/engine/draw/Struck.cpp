#include "engine/draw/Struck.h"

#include "engine/anim/Animator.h"

COMPONENT(Struck)

// A thing that a figure throws or strikes, such as the ball, is drawn where the hand or the bat meets it, even if the
// game has it elsewhere. It waits for the blow for `kLongestBlow` seconds at most, and `kRejoins` seconds after the
// blow it is drawn in its true place again.
static constexpr float kRejoins = 0.1f, kLongestBlow = 0.3f;

void Struck::OnEnable() {
  Forget();
  Listed::OnEnable();
}

void Struck::Forget() {
  striker_ = nullptr;
  aside_ = Vec3(0);
}

void Struck::Await(const Ref<Animator>& striker, Vec3 place) {
  striker_ = striker;
  meeting_ = place;
  isComing_ = false;
  awaited_ = 0;
}

void Struck::SetOut(Vec3 place) {
  striker_ = nullptr;
  meeting_ = place;
  aside_ = place - object().position();
  sinceThen_ = 0;
}

Vec3 Struck::PlaceInPicture() {
  if (striker_) {
    const float left = striker_->secondsToBlow();
    const bool isMissed = std::exchange(isComing_, std::isfinite(left)) && !isComing_;
    awaited_ += Time::delta;
    if (!isMissed && awaited_ < kLongestBlow) return Lerp(drawn_, meeting_, Time::delta / (left + Time::delta));
    SetOut(isMissed ? meeting_ : drawn_);
  }
  Vec3 place = object().position();
  if (aside_ == Vec3(0)) return place;
  float since = sinceThen_;
  sinceThen_ += Time::delta;
  if (since == 0) return meeting_;
  if (since > kRejoins) aside_ = Vec3(0);
  return place + aside_ * (1 - since / kRejoins);
}

void Struck::MeetBlows(OnePicture& picture) {
  for (Struck* one : Running()) {
    if (Time::delta > 0) one->drawn_ = one->PlaceInPicture();
    picture.Move(one->object(), one->drawn_ - one->object().position());
  }
}
