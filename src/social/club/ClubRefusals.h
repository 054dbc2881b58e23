#pragma once

#include "net/Refuse.h"

namespace Club {

/// The text that explains one result code of an answer about clubs. It may show `value` as "{0}".
struct Reason {
  constexpr Reason(auto code, StringId text, int value = 0) : code(static_cast<int>(code)), text(text), value(value) {}

  int code;
  StringId text;
  int value;
};

/// The text for a request that named a rank which the user no longer has in the club. After showing it, `Refuse` also
/// requests the current ranks of all members.
constexpr StringId kRankOutOfDate{970197};
constexpr StringId kNotInAnyClub{970234}, kNoRight{970162}, kNoSuchMember{970166}, kHasAClub{970420};

/// True for the codes with which the server refuses every request, because it is busy or closed. The box that sent the
/// request can then stay open for another try.
bool IsForAll(Net::Result result);
/// Tells the user why the server refused; `reasons` need not contain the codes that all answers share.
void Refuse(Net::Result result, std::initializer_list<Reason> reasons = {});
/// Shows these reasons in a box, which stays until the user has read it; other codes are shown as by `Refuse`.
void RefuseInBox(Net::Result result, std::initializer_list<Reason> reasons);

}  // namespace Club
