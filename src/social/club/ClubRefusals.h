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

/// The request named an outdated rank of the user; `Refuse` then asks for all ranks again.
constexpr StringId kRankOutOfDate{970197};
constexpr StringId kNotInAnyClub{970234}, kNoRight{970162}, kNoSuchMember{970166}, kHasAClub{970420};

/// True if the server is busy or closed and refuses every request, so that the open box can stay.
bool IsForAll(Net::Result result);
/// Tells the user why the server refused; `reasons` need not contain the codes that all answers share.
void Refuse(Net::Result result, std::initializer_list<Reason> reasons = {});
/// Shows these reasons in a box, which stays until the user has read it; other codes are shown as by `Refuse`.
void RefuseInBox(Net::Result result, std::initializer_list<Reason> reasons);

}  // namespace Club
