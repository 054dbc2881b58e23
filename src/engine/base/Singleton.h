#pragma once

/// Gives a class one instance, made on first use and never freed. A class whose instance has to be emptied has a
/// `Destroy` of its own.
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
