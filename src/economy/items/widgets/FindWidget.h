#pragma once

namespace Unit {

/// The widget of that name below the root, or else the first of its type.
template <class T>
Ref<T> FindWidget(Object& root, std::string_view name) {
  Ref<T> named = root.Find<T>(name);
  return named ? named : root.GetInChildren<T>();
}

}  // namespace Unit
