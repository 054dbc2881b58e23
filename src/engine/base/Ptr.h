#pragma once

#include <memory>

#include "engine/base/Error.h"

/// A pointer to a record that several places share. The record is deleted together with the last pointer to it. Using
/// an empty pointer throws.
template <class T>
class Ptr {
 public:
  Ptr() = default;
  Ptr(std::nullptr_t) {}
  Ptr(std::shared_ptr<T> target) : target_(std::move(target)) {}
  template <class U>
    requires(!std::is_same_v<T, U> && std::is_convertible_v<U*, T*>)
  Ptr(const Ptr<U>& other) : target_(other.shared()) {}

  T* get() const { return target_.get(); }
  T& operator*() const { return *operator->(); }
  T* operator->() const {
    if (!target_) ThrowEmpty("Ptr");
    return target_.get();
  }
  explicit operator bool() const { return target_ != nullptr; }
  bool operator==(const Ptr&) const = default;

  template <class U>
  Ptr<U> As() const {
    return std::dynamic_pointer_cast<U>(target_);
  }
  const std::shared_ptr<T>& shared() const { return target_; }

 private:
  std::shared_ptr<T> target_;
};

template <class T, class... Args>
Ptr<T> MakePtr(Args&&... args) {
  return std::make_shared<T>(std::forward<Args>(args)...);
}
