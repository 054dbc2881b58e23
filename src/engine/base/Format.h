#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <variant>

#include "engine/base/Enum.h"
#include "engine/base/Error.h"

/// One value for a placeholder of `Format`.
struct FormatArgument {
  FormatArgument(std::string_view text) : value(std::string(text)) {}
  FormatArgument(std::string text) : value(std::move(text)) {}
  FormatArgument(const char* text) : value(std::string(text)) {}
  FormatArgument(float number) : value(number) {}
  FormatArgument(double number) : value(number) {}
  template <std::integral I>
  FormatArgument(I number) : value(static_cast<long long>(number)) {
    if constexpr (std::is_same_v<I, bool>) value = std::string(number ? "True" : "False");
  }
  template <NamedEnum E>
  FormatArgument(E member) : value(NameOf(member)) {}

  std::variant<std::string, long long, float, double> value;
};

std::string FormatList(std::string_view pattern, std::initializer_list<FormatArgument> arguments);

/// Puts an argument in place of each placeholder: the first one for "{0}". A style for numbers may follow, as in
/// "{0:n0}". For instance, "n0" puts commas between the thousands, "D2" writes at least two digits, "X2" the same in
/// hexadecimal, "f5" five decimals, and "#.000" three with no zero before the point. "{0,4}" fills up to four
/// characters with blanks. A bad placeholder stays as written.
template <class... Args>
std::string Format(std::string_view pattern, const Args&... arguments) {
  return FormatList(pattern, {FormatArgument(arguments)...});
}
