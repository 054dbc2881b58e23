#include "net/WireGuid.h"

#include <charconv>

WireGuid WireGuid::Parse(std::string_view text) {
  static constexpr int kPlaceInText[] = {6, 4, 2, 0, 11, 9, 16, 14, 19, 21, 24, 26, 28, 30, 32, 34};
  WireGuid guid;
  bool isValid = text.size() == 36 && text[8] == '-' && text[13] == '-' && text[18] == '-' && text[23] == '-';
  for (int i = 0; isValid && i < Count(guid.bytes); ++i) {
    const char* digits = text.data() + kPlaceInText[i];
    isValid = std::from_chars(digits, digits + 2, guid.bytes[i], 16).ptr == digits + 2;
  }
  if (!isValid) throw GameError(Format("not a GUID: {0}", text));
  return guid;
}
