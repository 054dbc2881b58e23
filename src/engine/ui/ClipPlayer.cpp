/*
 * Plays a clip by writing its tracks' values into objects and calling its cues in passing. Select
 * loads the clip and finds the targets, Sample writes one moment, and OnAnimate moves the time on.
 * Events, cues and even showing an object can start another clip in the middle of this work. Each
 * Select therefore raises run_, and the loops stop when it no longer matches.
 */
#include "engine/ui/ClipPlayer.h"

#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Clip.h"
#include "engine/ui/Tween.h"

COMPONENT(ClipPlayer)

namespace {

// "Open=Clip/PopIn" gives "Open", and "Clip/PopIn" gives "PopIn". Without a slash the whole entry
// is the name.
std::string_view NameIn(std::string_view entry) {
  size_t equals = entry.find('=');
  return equals == std::string_view::npos ? entry.substr(entry.rfind('/') + 1) : entry.substr(0, equals);
}

void WriteMaterial(Object& target, const Clip::Track& track, Vec4 value) {
  Ref<MeshRenderer> renderer = target.Get<MeshRenderer>();
  if (!renderer) return;
  // With three materials, slot -1 means index 2.
  Ptr<Material> material = renderer->OwnMaterial(track.slot < 0 ? Count(renderer->materials) + track.slot : track.slot);
  if (material) material->SetVector(track.materialProperty, value);
}

}  // namespace

void ClipPlayer::Describe(Fields& f) { FIELDS(clips, playOnEnable, realTime, speed, onFinished); }

void ClipPlayer::OnEnable() {
  if (playOnEnable && !playing_ && !clips.empty()) Play(NameIn(clips.front()));
}

// The result points into `clips`, so it lasts only while that list is unchanged. It is empty if no
// entry has the name.
std::string_view ClipPlayer::PathOf(std::string_view name) const {
  const std::string* entry = FindIf(clips, [&](const std::string& one) { return NameIn(one) == name; });
  return entry ? std::string_view(*entry).substr(entry->find('=') + 1) : std::string_view();
}

Ptr<Clip> ClipPlayer::GetClip(std::string_view name) const {
  return HasClip(name) ? Resources::Load<Clip>(PathOf(name)) : nullptr;
}

float ClipPlayer::firstClipProgress() const {
  return clip_ && !clips.empty() && name_ == NameIn(clips.front()) ? InverseLerp(0, clip_->length, time_ + 1e-5f) : 0;
}

bool ClipPlayer::Select(std::string_view name) {
  // A copy, because `name` may point into name_, which is overwritten below. If there is no such
  // clip, the current one stays chosen.
  std::string wanted(!name.empty() ? name : !name_.empty() || clips.empty() ? name_ : NameIn(clips.front()));
  Ptr<Clip> clip = GetClip(wanted);
  if (!clip) {
    Log::Warning("{0}: there is no clip '{1}'", object().path(), wanted);
    return false;
  }
  clip_ = clip;
  name_ = wanted;
  ++run_;
  targets_.clear();
  for (const Clip::Track& track : clip->tracks) {
    // A target that is not found still gets an entry, because targets_ and the tracks share their
    // indices.
    targets_.push_back(track.target.empty() ? Ref<Object>(object()) : object().Find(track.target));
    if (!targets_.back()) Log::Warning("{0}: the clip '{1}' misses '{2}'", object().path(), name_, track.target);
  }
  return true;
}

bool ClipPlayer::Play(std::string_view name) {
  if (!Select(name)) return false;
  time_ = 0;
  nextCue_ = 0;
  // Set before enabling, because OnEnable would otherwise start the first clip instead of this
  // one.
  playing_ = true;
  SetEnabled(true);
  Sample(0);
  return true;
}

void ClipPlayer::PlayQueued(std::string_view name) {
  if (playing_) {
    queue_.emplace_back(name);
  } else {
    Play(name);
  }
}

void ClipPlayer::Stop() {
  playing_ = false;
  queue_.clear();
}

void ClipPlayer::Pose(std::string_view name, bool atEnd) {
  // Also empties the queue, even if the new clip is not found.
  Stop();
  if (Select(name)) Sample(atEnd ? clip_->length : 0);
}

// Once another clip is selected, clip_ and targets_ no longer belong to this pass, so the
// remaining tracks are dropped.
void ClipPlayer::Sample(float time) {
  // Showing or hiding an object may start another clip.
  for (int i = 0, run = run_; run == run_ && i < Count(targets_); ++i) {
    Ref<Object> target = targets_[i];
    if (!target) continue;
    Vec4 value = clip_->tracks[i].ValueAt(time);
    switch (clip_->tracks[i].property) {
      case ClipProperty::Alpha:
        TweenAlpha::Write(*target, value.x);
        break;
      case ClipProperty::Position:
        target->localPosition = value;
        break;
      case ClipProperty::Scale:
        target->localScale = value;
        break;
      case ClipProperty::Angle:
        TweenRotation::Write(*target, value.x);
        break;
      case ClipProperty::Angles:
        target->SetLocalAngles(value);
        break;
      case ClipProperty::LookAt:
        target->LookAt(value);
        break;
      case ClipProperty::FieldOfView:
        if (Ref<SceneCamera> camera = target->Get<SceneCamera>()) camera->fieldOfView = value.x;
        break;
      case ClipProperty::Material:
        WriteMaterial(*target, clip_->tracks[i], value);
        break;
      case ClipProperty::Active:
        target->SetActive(value.x != 0);
    }
  }
}

void ClipPlayer::OnAnimate() {
  if (!playing_) return;
  // The loop below refers to this clip's cues while a called method may replace clip_.
  Ptr<Clip> clip = clip_;
  // A method that is called on the way may stop this clip or start another.
  auto goesOn = [this, run = run_] { return isAlive() && playing_ && run == run_; };
  time_ += (realTime ? Time::realDelta : Time::delta) * speed;
  // The small margin makes up for rounding: at 0.299995 a cue at 0.3 is already called.
  float reached = time_ + 1e-5f;
  Sample(std::min(reached, clip->length));
  while (goesOn() && nextCue_ < Count(clip->cues) && clip->cues[nextCue_].time <= reached) {
    // The index moves on before the call, so no cue is called twice in one pass. A long frame
    // calls several, in order.
    const std::string& method = clip->cues[nextCue_++].method;
    Callback<> call = FindMethod(object(), method);
    if (!call) Log::Error("{0}: nobody above it has the method {1}", object().path(), method);
    Guarded(method, call);
  }
  if (!goesOn() || reached < clip->length) return;
  // A length of 0 cannot wrap around, as fmod would give no number. With a length of 2, reaching
  // 2.3 goes on at 0.3, and cues before that are called in the next frame.
  if (clip->loop && clip->length > 0) {
    time_ = std::fmod(reached, clip->length);
    nextCue_ = 0;
    return Sample(time_);
  }
  // The clip still counts as playing here, so PlayQueued in a handler joins the queue, and Play in
  // a handler takes precedence over it.
  onFinished.Raise(object());
  if (!goesOn()) return;
  playing_ = false;
  if (queue_.empty()) return;
  std::string next = std::move(queue_.front());
  queue_.pop_front();
  Play(next);
}
