#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/base/Ref.h"

/// Something to call later. An empty one does nothing, and so does one whose owner is destroyed.
template <class... Args>
class Callback {
 public:
  Callback() = default;
  Callback(std::nullptr_t) {}
  template <class F>
    requires(!std::is_same_v<std::decay_t<F>, Callback> && std::is_invocable_v<F&, Args...>)
  Callback(F call) : call_(std::move(call)) {}
  /// `{this, &Screen::OnAnswer}` or `{this, [this] { ... }}`.
  template <class Owner, class F>
  Callback(Owner* owner, F call) : owner_(owner->life()) {
    if constexpr (std::is_member_function_pointer_v<F>) {
      call_ = [owner, call](Args... args) { (owner->*call)(std::forward<Args>(args)...); };
    } else {
      call_ = std::move(call);
    }
  }

  explicit operator bool() const { return call_ && (!owner_.isWatching() || owner_.isAlive()); }
  bool IsOwnedBy(const Tracked& owner) const { return owner_ == owner.life(); }

  void operator()(Args... args) const {
    if (!*this) return;
    auto call = call_;  // The call may replace this callback.
    call(std::forward<Args>(args)...);
  }

  /// Empties this callback, then calls what it held.
  void CallOnce(Args... args) { std::exchange(*this, nullptr)(std::forward<Args>(args)...); }

 private:
  std::function<void(Args...)> call_;
  Life owner_;
};

/// Callbacks that are called together, in the order in which they were added. A callback that is removed during such a
/// call is skipped, and one that is added then waits for the next call.
template <class... Args>
class CallbackList {
 public:
  void Add(Callback<Args...> callback) {
    std::erase_if(entries_, [](const auto& entry) { return !*entry; });
    entries_.push_back(std::make_shared<Callback<Args...>>(std::move(callback)));
  }
  bool empty() const {
    for (const auto& entry : entries_) {
      if (*entry) return false;
    }
    return true;
  }
  /// Makes this the only entry.
  void Set(Callback<Args...> callback) {
    Clear();
    Add(std::move(callback));
  }
  void Remove(const Tracked& owner) {
    for (auto& entry : entries_) {
      if (entry->IsOwnedBy(owner)) *entry = nullptr;
    }
  }
  void Clear() {
    for (auto& entry : std::exchange(entries_, {})) *entry = nullptr;
  }
  void operator()(Args... args) const {
    for (auto entries = entries_; const auto& entry : entries) (*entry)(args...);
  }

 private:
  std::vector<std::shared_ptr<Callback<Args...>>> entries_;
};
