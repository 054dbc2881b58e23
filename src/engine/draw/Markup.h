#pragma once

/// A character that a person sees, with the colour that markup gave it.
struct MarkedCharacter {
  char32_t code;
  std::optional<Color> color;
};

/// With `obeysMarkup`, reads "[RRGGBB]", "[RRGGBBAA]", "[-]" and the escaped line break; anything else in brackets is
/// text. Leaves invisible characters out, except for the line break.
std::vector<MarkedCharacter> ReadMarkup(std::string_view text, bool obeysMarkup);
