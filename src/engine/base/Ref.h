/*
 * Lets pointers notice that their target is gone, without keeping it in memory. A Tracked creates
 * a small counted State and marks it dead in EndLife; a Ref holds the same State through its Life
 * and checks the mark before it gives out the raw pointer. The State outlives the object until the
 * last holder lets go.
 */
#pragma once

#include <utility>

#include "engine/base/Error.h"

/// Tells whether something still exists.
class Life {
 public:
  Life() = default;
  Life(const Life& other) : state_(other.state_) {
    if (state_) ++state_->holders;
  }
  Life(Life&& other) noexcept : state_(std::exchange(other.state_, nullptr)) {}
  // The parameter is already a counted copy, and its destructor releases the old state, so
  // self-assignment works too.
  Life& operator=(Life other) noexcept {
    std::swap(state_, other.state_);
    return *this;
  }
  ~Life() {
    if (state_) Release(state_);
  }

  bool isWatching() const { return state_ != nullptr; }
  bool isAlive() const { return state_ && state_->alive; }
  bool operator==(const Life&) const = default;

 private:
  friend class Tracked;
  struct State {
    int holders = 1;
    bool alive = true;
  };
  static void Release(State* state);

  State* state_ = nullptr;
};

/// Something that a `Ref` can point at and that can own a `Callback`.
class Tracked {
 public:
  Tracked() { life_.state_ = new Life::State; }
  // A copy is a new object with its own life: a Ref to the original does not follow it.
  Tracked(const Tracked&) : Tracked() {}
  Tracked& operator=(const Tracked&) { return *this; }
  virtual ~Tracked() { EndLife(); }

  const Life& life() const { return life_; }
  bool isAlive() const { return life_.state_->alive; }

 protected:
  // A derived class may call this early, so that every Ref is empty before the memory goes; the
  // destructor's second call changes nothing.
  void EndLife() { life_.state_->alive = false; }

 private:
  Life life_;
};

/// Points at an object or component and is empty as soon as that is destroyed; using an empty one throws.
template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  template <class U>
    requires std::is_convertible_v<U*, T*>
  Ref(U* target) : target_(target), life_(target ? target->life() : Life()) {}
  template <class U>
    requires(std::is_base_of_v<Tracked, U> && std::is_convertible_v<U*, T*>)
  Ref(U& target) : Ref(&target) {}
  template <class U>
    requires(!std::is_same_v<T, U> && std::is_convertible_v<U*, T*>)
  Ref(const Ref<U>& other) : Ref(other.get()) {}

  T* get() const { return life_.isAlive() ? target_ : nullptr; }
  T& operator*() const { return *operator->(); }
  T* operator->() const {
    if (!life_.isAlive()) ThrowEmpty("Ref");
    return target_;
  }
  explicit operator bool() const { return life_.isAlive(); }
  friend bool operator==(const Ref& a, const Ref& b) { return a.get() == b.get(); }

  template <class U>
  Ref<U> As() const {
    return dynamic_cast<U*>(get());
  }

 private:
  T* target_ = nullptr;
  Life life_;
};
