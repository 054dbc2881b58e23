#pragma once

#include "engine/base/Callback.h"

class Object;

/// Something that happens to a widget: it calls the methods that the layout names, then the callbacks added in code.
class Event : public CallbackList<> {
 public:
  /// Each method is looked for on `source` and then upwards, in the nearest component that names it in its `Describe`.
  void Raise(Object& source) const;
  bool empty() const { return methods.empty() && CallbackList::empty(); }
  /// Removes all callbacks, and also the methods that the layout names.
  void Clear() {
    methods.clear();
    CallbackList::Clear();
  }

  std::vector<std::string> methods;

 private:
  using CallbackList::operator();
};

/// The nearest method of that name, on `source` or above it, that a component names in its `Describe`; empty when there
/// is none.
Callback<> FindMethod(Object& source, std::string_view name);
