#pragma once

#include <coroutine>
#include <exception>
#include <memory>

/// A routine can wait for these: `co_await Seconds{1}`. To wait for a condition: `while (!done) co_await NextFrame{};`.
struct NextFrame {};
struct Seconds {
  double length;
  template <class Number>
  Seconds(Number length) : length(static_cast<double>(length)) {}
};
struct RealSeconds : Seconds {
  using Seconds::Seconds;
};

/// A coroutine that a component runs with `Start`. It may await another routine. Take arguments by value, and never
/// write a routine as a lambda with captures: the captures are gone after the first wait.
class [[nodiscard]] Routine {
 public:
  struct promise_type {
    Routine get_return_object() { return Routine(std::coroutine_handle<promise_type>::from_promise(*this)); }
    std::suspend_always initial_suspend() { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { error = std::current_exception(); }

    std::suspend_always await_transform(NextFrame) { return {}; }
    std::suspend_always await_transform(Seconds wait);
    std::suspend_always await_transform(RealSeconds wait);

    struct InnerWait {
      bool await_ready() const { return isOver; }
      void await_suspend(std::coroutine_handle<>) const {}
      void await_resume() const {}
      bool isOver;
    };
    InnerWait await_transform(Routine&& other);

    double gameDeadline = 0, realDeadline = 0;
    std::unique_ptr<Routine> inner;
    std::exception_ptr error;
  };

  Routine(Routine&& other) noexcept : handle_(std::exchange(other.handle_, nullptr)) {}
  ~Routine();

  /// Goes on if its wait is over. Returns true while there is more to do, and throws what the routine throws.
  bool Step();

 private:
  explicit Routine(std::coroutine_handle<promise_type> handle) : handle_(handle) {}

  std::coroutine_handle<promise_type> handle_;
};
