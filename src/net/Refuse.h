#pragma once

#include <source_location>

#include "engine/base/Text.h"
#include "net/Result.h"

namespace Net {

/// A result code of the server, and the text that explains it to the user. In the text, "{0}" stands for the code.
struct Refusal {
  constexpr Refusal(auto code, StringId text) : code(static_cast<int>(code)), text(text) {}

  int code;
  StringId text;
};

/// Used as `Refusal::code`, it makes the text stand for every code that the list doesn't name.
constexpr int kAnyOther = -1;

/// Whether the result is this code of the server.
template <class Code>
  requires std::is_enum_v<Code>
constexpr bool operator==(Result result, Code code) {
  return result.server() == static_cast<int>(code);
}

/// Tells the user why the server refused, with the text for the result's code. If `texts` has none, a short toast says
/// that it did not work.
///
/// The codes of a message are an enumeration in the header that declares it, which the stand-in for the server uses,
/// too. Where two codes mean the same, the name of the second ends in 2.
///
///   using enum EnchantRefusal;
///   if (!result.isOK()) return Refuse(result, {{NoSuchPlayer, kNoSuchPlayer}, {TooLittleExp, kTooLittleExp}});
void Refuse(Result result, std::initializer_list<Refusal> texts = {},
            std::source_location where = std::source_location::current());
/// The same in a box, which stays until the user has read it.
void RefuseInBox(Result result, std::initializer_list<Refusal> texts, StringId title = {},
                 std::source_location where = std::source_location::current());

}  // namespace Net
