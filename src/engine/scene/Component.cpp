/*
 * Turns a component's flags into its callbacks, and keeps its routines and delayed calls in the
 * world's shared lists, where they are found by owner and name. `Create`, `FollowFlags` and
 * `Finish` together keep the order of the callbacks. `OnCreate` comes first, then `OnEnable` and
 * `OnDisable` in turn, and `OnDestroy` last.
 */
#include "engine/scene/Component.h"

#include "engine/scene/World.h"

void Component::SetEnabled(bool value) {
  enabled_ = value;
  FollowFlags();
}

void Component::Create() {
  // Components of a template stop here. As `created_` stays false, they never run either.
  if (created_ || !isAlive() || object_->isTemplate()) return;
  created_ = true;
  Guarded(object_->name, [&] { OnCreate(); });
}

void Component::FollowFlags() {
  if (hasRoutines_ && !object_->activeInHierarchy()) StopAllRoutines();
  bool shouldRun = created_ && enabled_ && !finishing_ && object_->activeInHierarchy();
  if (shouldRun == running_) return;
  // Set before the callback, so that an `OnEnable` that disables its own component comes back here
  // with the new state and gets its `OnDisable`.
  running_ = shouldRun;
  if (running_ && !listed_) {
    listed_ = true;
    (started_ ? World::Inst().listening_ : World::Inst().unstarted_).push_back(this);
  }
  Guarded(object_->name, [&] { running_ ? OnEnable() : OnDisable(); });
}

void Component::Finish() {
  // Once `finishing_` is set, `FollowFlags` can only switch off, so `OnDisable` comes before
  // `OnDestroy`.
  if (std::exchange(finishing_, true)) return;
  FollowFlags();
  if (created_) Guarded(object_->name, [&] { OnDestroy(); });
}

void Component::Start(Routine routine, std::string_view name) {
  if (!isAlive() || !object_->activeInHierarchy()) return;
  hasRoutines_ = true;
  World& world = World::Inst();
  world.routines_.push_back({this, std::string(name), std::move(routine), Time::frame});
  world.Step(world.routines_.back());
}

void Component::Stop(std::string_view name) {
  // Only the owner is cleared; the entry stays, so the list does not shift under a routine that
  // stops itself.
  for (auto& running : World::Inst().routines_) {
    if (running.owner.get() == this && running.name == name) running.owner = nullptr;
  }
}

void Component::StopAllRoutines() {
  hasRoutines_ = false;
  for (auto& running : World::Inst().routines_) {
    if (running.owner.get() == this) running.owner = nullptr;
  }
}

bool Component::IsRunning(std::string_view name) const {
  return FindIf(World::Inst().routines_, [&](auto& one) { return one.owner.get() == this && one.name == name; });
}

void Component::Invoke(std::string_view name, float seconds, Callback<> call) {
  auto& calls = World::Inst().delayed_;
  double due = Time::game + seconds;
  // Keeps the list sorted by due time, with equal times in order of calling: a new 5 goes into 2,
  // 5, 7 behind the old 5.
  calls.insert(std::ranges::upper_bound(calls, due, {}, &World::DelayedCall::due),
               {this, std::string(name), due, std::move(call)});
}

void Component::CancelInvoke(std::string_view name) {
  std::erase_if(World::Inst().delayed_, [&](auto& call) { return call.owner.get() == this && call.name == name; });
}

void Component::CancelAllInvokes() {
  std::erase_if(World::Inst().delayed_, [&](auto& call) { return call.owner.get() == this; });
}

bool Component::IsInvoking(std::string_view name) const {
  return FindIf(World::Inst().delayed_, [&](auto& call) { return call.owner.get() == this && call.name == name; });
}
