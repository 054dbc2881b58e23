#pragma once

#include "engine/scene/Component.h"

/// An entry that makes a component class, a template path or a scene known by name. The macros below write such
/// entries.
struct Registration {
  enum class Kind { Class, Template, Scene };

  Registration(Kind kind, const char* name, const char* className, ComponentMaker maker)
      : kind(kind), name(name), className(className), maker(maker), next(first) {
    first = this;
  }

  /// Template paths are found whatever their case, classes with or without their namespace.
  static const Registration* Find(Kind kind, std::string_view name);
  static std::vector<const Registration*> All(Kind kind);

  Kind kind;
  const char* name;
  const char* className;
  ComponentMaker maker;
  const Registration* next;
  static inline const Registration* first = nullptr;
};

#define REGISTRATION_NAME(number) REGISTRATION_NAME_(number)
#define REGISTRATION_NAME_(number) registration##number
#define REGISTER(kind, name, Type) \
  static const Registration REGISTRATION_NAME(__COUNTER__)(Registration::Kind::kind, name, #Type, &MakeComponent<Type>);

/// A class that layouts may name, as a tag or in `component`.
#define COMPONENT(Type) REGISTER(Class, #Type, Type)
/// A class that layouts may name, and the path of the layout file on whose root it sits. Without that file, a default
/// layout is made for the class.
#define TEMPLATE(path, Type) REGISTER(Template, path, Type)
/// A scene: one top-level object with this host component.
#define SCENE(name, Type) REGISTER(Scene, name, Type)
