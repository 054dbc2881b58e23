/*
 * Finds the methods that a layout names by searching upwards from the widget, and runs them
 * guarded, before the callbacks from code.
 */
#include "engine/scene/Event.h"

Callback<> FindMethod(Object& source, std::string_view name) {
  for (Ref<Object> object = source; object; object = object->parent()) {
    for (const auto& component : object->components()) {
      Fields described{.wantsMethods = true};
      component->Describe(described);
      if (auto* method = FindIf(described.methods, [&](auto& one) { return one.name == name; })) return method->call;
    }
  }
  return {};
}

void Event::Raise(Object& source) const {
  // All names are looked up before the first call, because a method may move or destroy objects
  // and so change what the search finds.
  std::vector<Callback<>> named;
  for (const std::string& name : methods) {
    named.push_back(FindMethod(source, name));
    if (!named.back() && source.isAlive()) Log::Error("{0}: nobody above it has the method {1}", source.path(), name);
  }
  for (const auto& call : named) Guarded(source.name, call);
  Guarded(source.name, [&] { (*this)(); });
}
