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

/// Replaces each placeholder by an argument: "{0}" by the first one as it is. After a colon stands how to write a
/// number: "n0" with commas between the thousands, "D2" with at least two digits, "X2" in hexadecimal, "f5" with five
/// decimals, "#.000" with three and no zero before the point. "{0,4}" fills up to four characters with blanks. A bad
/// placeholder stays as written.
template <class... Args>
std::string Format(std::string_view pattern, const Args&... arguments) {
  return FormatList(pattern, {FormatArgument(arguments)...});
}
