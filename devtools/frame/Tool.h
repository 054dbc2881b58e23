#pragma once

#include "engine/scene/Registry.h"

/// A tool that `./play --tool NAME` opens: a component on an object that stays when the scene changes.
struct Tool {
  Tool(const char* name, const char* about, ComponentMaker maker);

  /// All tools, sorted by name.
  static std::vector<const Tool*> All();
  static const Tool* Find(std::string_view name);

  /// Switches to a development build, loads the tables and creates the component; null if a table is damaged.
  Ref<Component> Open() const;

  const char *name, *about;
  ComponentMaker maker;
};

#define TOOL(name, Type, about) static const Tool tool##Type(name, about, &MakeComponent<Type>);
