#pragma once

#include "engine/scene/Event.h"
#include "engine/scene/Object.h"
#include "engine/scene/Registry.h"

// How a layout's attribute becomes a field's value; these throw on a bad one. Add an overload for a type of your own.
void ReadValue(std::string_view text, bool& value);
void ReadValue(std::string_view text, std::string& value);
void ReadValue(std::string_view text, StringId& value);
void ReadValue(std::string_view text, Vec2& value);
void ReadValue(std::string_view text, Vec3& value);
void ReadValue(std::string_view text, Color& value);
void ReadValue(std::string_view text, Edges& value);
void ReadValue(std::string_view text, Event& value);

template <class T>
  requires std::is_arithmetic_v<T>
void ReadValue(std::string_view text, T& value) {
  value = std::is_integral_v<T> ? static_cast<T>(ParseLong(text)) : static_cast<T>(ParseDouble(text));
}

template <class E>
  requires std::is_enum_v<E>
void ReadValue(std::string_view text, E& value) {
  std::optional<E> named;
  if constexpr (NamedEnum<E>) named = ParseEnum<E>(text);
  value = named ? *named : static_cast<E>(ParseLong(text));
}

template <class T>
void ReadValue(std::string_view text, std::optional<T>& value) {
  ReadValue(text, value.emplace());
}

/// What the loader and the copier can do with a field of one C++ type.
struct FieldType {
  enum class Kind { Value, Event, Reference, List, Record };
  Kind kind;

  // Value, Event
  void (*read)(void* field, std::string_view text) = nullptr;
  void (*copy)(void* field, const void* source) = nullptr;
  // Reference: `point` makes the field refer to an object, or to that object's component of the field's class; it
  // returns false if there is no such component. `maker` makes such a component. It is null if the field refers to an
  // object, or if its class is abstract.
  Tracked* (*target)(const void* field) = nullptr;
  void (*setTarget)(void* field, Tracked* target) = nullptr;
  bool (*point)(void* field, Object& object) = nullptr;
  ComponentMaker maker = nullptr;
  // List: an array keeps its size whatever `resize` asks.
  const FieldType* element = nullptr;
  size_t (*size)(const void* field) = nullptr;
  void (*resize)(void* field, size_t size) = nullptr;
  void* (*at)(void* field, size_t index) = nullptr;
  // Record
  void (*describe)(void* field, Fields& fields) = nullptr;
};

template <class T>
struct FieldTypeOf {
  static constexpr FieldType type{
      .kind = FieldType::Kind::Value,
      .read = [](void* field, std::string_view text) { ReadValue(text, *static_cast<T*>(field)); },
      .copy = [](void* field, const void* source) { *static_cast<T*>(field) = *static_cast<const T*>(source); }};
};

template <>
struct FieldTypeOf<Event> {
  static const FieldType type;
};

template <class T>
struct FieldTypeOf<Ref<T>> {
  static Ref<T>& Cast(const void* field) { return *static_cast<Ref<T>*>(const_cast<void*>(field)); }
  static Tracked* Target(const void* field) { return Cast(field).get(); }
  static void SetTarget(void* field, Tracked* target) { Cast(field) = static_cast<T*>(target); }
  static bool Point(void* field, Object& object) {
    if constexpr (std::is_same_v<T, Object>) {
      Cast(field) = object;
    } else {
      Cast(field) = object.Get<T>();
    }
    return static_cast<bool>(Cast(field));
  }
  static constexpr ComponentMaker Maker() {
    if constexpr (std::is_default_constructible_v<T>) return &MakeComponent<T>;
    return nullptr;
  }
  static constexpr FieldType type{
      .kind = FieldType::Kind::Reference, .target = Target, .setTarget = SetTarget, .point = Point, .maker = Maker()};
};

template <class List>
struct ListFieldType {
  static size_t Size(const void* field) { return static_cast<const List*>(field)->size(); }
  static void Resize([[maybe_unused]] void* field, [[maybe_unused]] size_t size) {
    if constexpr (requires(List list) { list.clear(); }) static_cast<List*>(field)->resize(size);
  }
  static void* Element(void* field, size_t index) { return &(*static_cast<List*>(field))[index]; }
  static constexpr FieldType type{.kind = FieldType::Kind::List,
                                  .element = &FieldTypeOf<typename List::value_type>::type,
                                  .size = Size,
                                  .resize = Resize,
                                  .at = Element};
};
template <class T>
struct FieldTypeOf<std::vector<T>> : ListFieldType<std::vector<T>> {};
template <class T, size_t N>
struct FieldTypeOf<std::array<T, N>> : ListFieldType<std::array<T, N>> {};

template <class T>
  requires requires(T record, Fields& fields) { record.Describe(fields); }
struct FieldTypeOf<T> {
  static void Describe(void* field, Fields& fields) { static_cast<T*>(field)->Describe(fields); }
  static constexpr FieldType type{.kind = FieldType::Kind::Record, .describe = Describe};
};

/// Collects what a component or a record says of itself in `Describe`.
class Fields {
 public:
  struct Field {
    const char* name;
    void* address;
    const FieldType* type;
  };
  struct Method {
    const char* name;
    Callback<> call;
  };

  /// A value, a `Ref`, an `Event`, a record with a `Describe` of its own, or a vector or array of these.
  template <class T>
  void operator()(const char* name, T& field) {
    fields.push_back({name, &field, &FieldTypeOf<T>::type});
  }
  /// A method without arguments, or a lambda.
  template <class Owner, class Call>
  void operator()(const char* name, Owner* owner, Call call) {
    if (wantsMethods) methods.push_back({name, Callback<>(owner, call)});
  }

  bool wantsMethods = false;
  std::vector<Field> fields;
  std::vector<Method> methods;
};

// Inside `Describe(Fields& f)`: a field or method under its own name.
#define FIELD(name) f(#name, name)
#define METHOD(name) f(#name, this, [this] { name(); })
