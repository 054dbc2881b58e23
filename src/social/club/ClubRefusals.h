#pragma once

#include "net/Refuse.h"

namespace Club {

/// What one result code of a club's answer means. The text may show `value` as "{0}".
struct Reason {
  constexpr Reason(auto code, StringId text, int value = 0) : code(static_cast<int>(code)), text(text), value(value) {}

  int code;
  StringId text;
  int value;
};

/// The user's rank has changed without his knowledge; the ranks are then asked for anew.
constexpr StringId kRankOutOfDate{970197};
constexpr StringId kNotInAnyClub{970234}, kNoRight{970162}, kNoSuchMember{970166}, kHasAClub{970420};

/// The server is busy or closed to all, whatever was asked; what is shown stays.
bool IsForAll(Net::Result result);
/// Tells the user why the server refused; the codes that all answers share need no row.
void Refuse(Net::Result result, std::initializer_list<Reason> reasons = {});
/// The reasons in a box, which stays until the user has read it; the rest as above.
void RefuseInBox(Net::Result result, std::initializer_list<Reason> reasons);

}  // namespace Club
