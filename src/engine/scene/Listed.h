#pragma once

#include "engine/scene/Component.h"

/// The base class of a component that is listed while it is active and enabled: `Running` returns all such components
/// of the class `T`.
template <class T>
class Listed : public Component {
 public:
  /// In the order in which they were enabled.
  static const std::vector<T*>& Running() { return All(); }

 protected:
  // An override has to call these.
  void OnEnable() override { All().push_back(static_cast<T*>(this)); }
  void OnDisable() override { std::erase(All(), static_cast<T*>(this)); }

 private:
  static std::vector<T*>& All() {
    static auto* all = new std::vector<T*>;  // It outlives the world's objects.
    return *all;
  }
};
