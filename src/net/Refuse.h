#pragma once

#include <source_location>

#include "engine/base/Text.h"
#include "net/Result.h"

namespace Net {

/// What to tell the user of one result code of the server. The text may show the code as "{0}".
struct Refusal {
  int code;
  StringId text;
};

/// Stands in place of a code for all codes without a row.
constexpr int kAnyOther = -1;

/// Tells the user why the server refused. A code that no row names gives a short toast that it did not work:
///
///   if (!result.isOK()) return Refuse(result, {{kNoSuchCard, kTextNoSuchCard}, {kTooLittleGold, kTextTooLittleGold}});
void Refuse(Result result, std::initializer_list<Refusal> texts = {},
            std::source_location where = std::source_location::current());
/// The same in a box, which stays until the user has read it.
void RefuseInBox(Result result, std::initializer_list<Refusal> texts, StringId title = {},
                 std::source_location where = std::source_location::current());

}  // namespace Net
