#include "engine/draw/Markup.h"

namespace {

bool IsInvisible(char32_t code) {
  return (code < U' ' && code != U'\n') || code == kMarkupBreaker || code == 0x7F || code == 0xFEFF ||
         (code >= 0x200B && code <= 0x200F) || (code >= 0xFE00 && code <= 0xFE0F);
}

/// If `text` begins with a colour tag, adds its colour to `colors`, or for "[-]" removes the last one, and returns the
/// tag's length. Otherwise returns 0.
size_t ObeyTag(std::u32string_view text, std::vector<Color>& colors) {
  if (text.starts_with(U"[-]")) {
    if (!colors.empty()) colors.pop_back();
    return 3;
  }
  size_t end = text.substr(0, 10).find(U']');
  std::optional<Color> color = end == 7 || end == 9 ? Color::FromHex(ToUtf8(text.substr(1, end - 1))) : std::nullopt;
  if (!color) return 0;
  colors.push_back(*color);
  return end + 1;
}

}  // namespace

std::vector<MarkedCharacter> ReadMarkup(std::string_view text, bool obeysMarkup) {
  const std::u32string codes = ToCodePoints(text);
  std::vector<MarkedCharacter> characters;
  characters.reserve(codes.size());
  std::vector<Color> colors;
  for (size_t i = 0; i < codes.size(); ++i) {
    char32_t code = codes[i] == U'\t' ? U' ' : codes[i];
    if (obeysMarkup && code == U'[') {
      if (size_t length = ObeyTag(std::u32string_view(codes).substr(i), colors)) {
        i += length - 1;
        continue;
      }
    } else if (obeysMarkup && code == U'\\' && codes[i + 1] == U'n') {
      code = U'\n';
      ++i;
    }
    if (IsInvisible(code)) continue;
    characters.push_back({code, colors.empty() ? std::nullopt : std::optional(colors.back())});
  }
  return characters;
}
