#pragma once

#include "engine/scene/Registry.h"

/// One of the things that `./play --tool NAME` opens: a component on an object that outlives the scenes.
struct Tool {
  Tool(const char* name, const char* about, ComponentMaker maker);

  /// By name.
  static std::vector<const Tool*> All();
  static const Tool* Find(std::string_view name);

  /// Makes this a development build, loads the game's tables and adds the component; empty when a table is damaged.
  Ref<Component> Open() const;

  const char *name, *about;
  ComponentMaker maker;
};

#define TOOL(name, Type, about) static const Tool tool##Type(name, about, &MakeComponent<Type>);
