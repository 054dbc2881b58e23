#pragma once

/// A character that a person sees, with the colour that markup gave it.
struct MarkedCharacter {
  char32_t code;
  std::optional<Color> color;
};

/// Reads "[RRGGBB]", "[RRGGBBAA]", "[-]" and the escaped line break when `obeysMarkup`; anything else in brackets is
/// text. Invisible characters, but for the line break, are left out.
std::vector<MarkedCharacter> ReadMarkup(std::string_view text, bool obeysMarkup);
