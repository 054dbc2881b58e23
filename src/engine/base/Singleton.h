#pragma once

/// Gives a class one instance, made on first use and never freed; owners empty it with their own `Destroy`.
template <class T>
class Singleton {
 public:
  static T& Inst() {
    static T* const instance = new T;
    return *instance;
  }

  Singleton(const Singleton&) = delete;
  Singleton& operator=(const Singleton&) = delete;

 protected:
  Singleton() = default;
};
