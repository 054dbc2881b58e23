#include "engine/scene/Routine.h"

std::suspend_always Routine::promise_type::await_transform(Seconds wait) {
  gameDeadline = Time::game + wait.length - Time::kTolerance;
  return {};
}

std::suspend_always Routine::promise_type::await_transform(RealSeconds wait) {
  realDeadline = Time::real + wait.length - Time::kTolerance;
  return {};
}

Routine::promise_type::InnerWait Routine::promise_type::await_transform(Routine&& other) {
  inner = std::make_unique<Routine>(std::move(other));
  if (!inner->Step()) inner.reset();
  return {inner == nullptr};
}

Routine::~Routine() {
  if (handle_) handle_.destroy();
}

bool Routine::Step() {
  promise_type& state = handle_.promise();
  if (state.inner && state.inner->Step()) return true;
  state.inner.reset();
  if (Time::game < state.gameDeadline || Time::real < state.realDeadline) return true;
  handle_.resume();
  if (state.error) std::rethrow_exception(state.error);
  return !handle_.done();
}
