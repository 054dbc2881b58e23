#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

/// Declares an enumeration that knows its members' names. Values are integer literals or earlier members.
#define GAME_ENUM(Name, Type, ...)        \
  enum class Name : Type { __VA_ARGS__ }; \
  [[maybe_unused]] constexpr const char* MemberText(Name) { return #__VA_ARGS__; }

/// `GAME_ENUM` for use inside a class.
#define NESTED_ENUM(Name, Type, ...)      \
  enum class Name : Type { __VA_ARGS__ }; \
  friend constexpr const char* MemberText(Name) { return #__VA_ARGS__; }

template <class E>
concept NamedEnum = std::is_enum_v<E> && requires(E value) { MemberText(value); };

/// The names and values of one enumeration, in the order of their declaration.
class EnumNames {
 public:
  struct Member {
    std::string_view name;
    long long value;
  };

  explicit EnumNames(std::string_view declaration);
  const Member* Find(long long value) const;
  const Member* Find(std::string_view name) const;

  template <NamedEnum E>
  static const EnumNames& Of() {
    static const EnumNames names(MemberText(E{}));
    return names;
  }

  std::vector<Member> members;
};

template <class E>
  requires std::is_enum_v<E>
constexpr int ToInt(E value) {
  return static_cast<int>(value);
}

/// The name of the member with this value, or else the value in digits.
template <NamedEnum E>
std::string NameOf(E value) {
  auto number = static_cast<long long>(value);
  auto* member = EnumNames::Of<E>().Find(number);
  return member ? std::string(member->name) : std::to_string(number);
}

template <NamedEnum E>
std::optional<E> ParseEnum(std::string_view name) {
  auto* member = EnumNames::Of<E>().Find(name);
  return member ? std::optional(static_cast<E>(member->value)) : std::nullopt;
}

template <NamedEnum E>
bool IsDefined(E value) {
  return EnumNames::Of<E>().Find(static_cast<long long>(value)) != nullptr;
}

template <NamedEnum E>
std::vector<E> ValuesOf() {
  std::vector<E> values;
  for (const auto& member : EnumNames::Of<E>().members) values.push_back(static_cast<E>(member.value));
  return values;
}
