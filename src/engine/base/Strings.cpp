/*
 * Reads, cuts, converts and parses UTF-8 text. Code that goes by characters steps through the
 * bytes with Next and writes with Append, which between them turn broken input into U+FFFD instead
 * of failing. Functions that return views point into the caller's text, so that must outlive the
 * result. Parsing goes through TryParse, and Parse turns its empty result into a GameError.
 */
#include "engine/base/Strings.h"

#include <unicode/uchar.h>
#include <unicode/ucol.h>
#include <unicode/utf16.h>
#include <unicode/utf8.h>

#include <charconv>

namespace {

constexpr char32_t kReplacement = U'\uFFFD';

/// Reads the character at `at`, and moves `at` behind it.
char32_t Next(std::string_view text, size_t& at) {
  UChar32 c;
  U8_NEXT_OR_FFFD(reinterpret_cast<const uint8_t*>(text.data()), at, text.size(), c);
  return c;
}

void Append(std::string& text, char32_t c) {
  // U8_APPEND_UNSAFE checks nothing, so values that UTF-8 cannot hold are replaced first; lone
  // surrogates from UTF-16 end up here.
  if (c > 0x10FFFF || U_IS_SURROGATE(c)) c = kReplacement;
  char bytes[U8_MAX_LENGTH];
  int length = 0;
  U8_APPEND_UNSAFE(bytes, length, c);
  text.append(bytes, length);
}

bool IsSpace(char32_t c) { return c < 0x80 ? c == ' ' || (c >= '\t' && c <= '\r') : u_isUWhiteSpace(c); }

std::string Mapped(std::string_view text, UChar32 (*map)(UChar32)) {
  std::string mapped;
  mapped.reserve(text.size());
  // One character maps to one, so "ß" stays as it is in ToUpper, though the number of bytes may
  // change.
  for (size_t at = 0; at < text.size();) Append(mapped, map(Next(text, at)));
  return mapped;
}

template <class T>
std::optional<T> TryParse(std::string_view text) {
  text = TrimView(text);
  // from_chars takes no plus sign, so one is dropped; "+-5" keeps its plus and fails.
  if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
  T value{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  if (error != std::errc() || end != text.data() + text.size()) return {};
  if constexpr (std::is_floating_point_v<T>) {
    // from_chars also reads "inf" and "nan" as numbers.
    if (!std::isfinite(value)) return {};
  }
  return value;
}

template <class T>
T Parse(std::string_view text) {
  if (auto value = TryParse<T>(text)) return *value;
  throw GameError(Format("\"{0}\" is not {1}", FirstCharacters(text, 40),
                         std::is_integral_v<T> ? "a whole number in range" : "a number"));
}

}  // namespace

std::string_view TrimView(std::string_view text) {
  auto isVisibleAscii = [](char c) { return c > ' ' && c < 0x7F; };
  // With visible ASCII at both ends there is nothing to cut, which spares the scan.
  if (text.empty() || (isVisibleAscii(text.front()) && isVisibleAscii(text.back()))) return text;
  size_t first = 0, end = 0;
  for (size_t at = 0; at < text.size();) {
    size_t start = at;
    if (IsSpace(Next(text, at))) continue;
    // `end` stays 0 until something visible is found, so " a b " gives first = 1 and end = 4, and
    // blank text gives an empty view.
    if (end == 0) first = start;
    end = at;
  }
  return text.substr(first, end - first);
}

std::string Trim(std::string_view text) { return std::string(TrimView(text)); }

std::vector<std::string_view> SplitViews(std::string_view text, char separator) {
  std::vector<std::string_view> pieces;
  // There is one piece more than there are separators: "a;;b" gives "a", "" and "b", and empty
  // text one empty piece.
  for (size_t end; (end = text.find(separator)) != text.npos; text.remove_prefix(end + 1)) {
    pieces.push_back(text.substr(0, end));
  }
  pieces.push_back(text);
  return pieces;
}

std::vector<std::string> Split(std::string_view text, char separator) {
  auto pieces = SplitViews(text, separator);
  return {pieces.begin(), pieces.end()};
}

std::vector<std::string_view> Words(std::string_view text) {
  std::vector<std::string_view> words;
  size_t first = 0;
  for (size_t at = 0; at < text.size();) {
    size_t start = at;
    if (!IsSpace(Next(text, at))) continue;
    // Blanks in a row make no empty words, since `first` moves up behind each.
    if (start > first) words.push_back(text.substr(first, start - first));
    first = at;
  }
  if (first < text.size()) words.push_back(text.substr(first));
  return words;
}

std::string Join(const std::vector<std::string>& pieces, std::string_view separator) {
  std::string text;
  for (const auto& piece : pieces) {
    // Comparing addresses, not contents, finds the first piece, so an empty first piece still has
    // a separator after it.
    if (&piece != pieces.data()) text += separator;
    text += piece;
  }
  return text;
}

std::string Replace(std::string_view text, std::string_view from, std::string_view to) {
  std::string replaced;
  // An empty `from` would match at 0 forever, so it leaves the text unchanged. The search goes on
  // behind each match and never looks at inserted text.
  for (size_t at; !from.empty() && (at = text.find(from)) != text.npos; text.remove_prefix(at + from.size())) {
    replaced.append(text.substr(0, at)).append(to);
  }
  replaced += text;
  return replaced;
}

bool HasText(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

int CharacterCount(std::string_view text) {
  int count = 0;
  for (size_t at = 0; at < text.size(); ++count) Next(text, at);
  return count;
}

std::string FirstCharacters(std::string_view text, int count) {
  size_t at = 0;
  // Stops between characters, so no multi-byte one is cut in half.
  for (; count > 0 && at < text.size(); --count) Next(text, at);
  return std::string(text.substr(0, at));
}

std::u32string ToCodePoints(std::string_view text) {
  std::u32string points;
  points.reserve(text.size());
  for (size_t at = 0; at < text.size();) points += Next(text, at);
  return points;
}

std::string ToUtf8(std::u32string_view text) {
  std::string bytes;
  for (char32_t c : text) Append(bytes, c);
  return bytes;
}

std::u16string ToUtf16(std::string_view text) {
  std::u16string units;
  for (size_t at = 0; at < text.size();) {
    char32_t c = Next(text, at);
    if (c > 0xFFFF) units += U16_LEAD(c);
    units += c > 0xFFFF ? U16_TRAIL(c) : static_cast<char16_t>(c);
  }
  return units;
}

std::string ToUtf8(std::u16string_view text) {
  std::string bytes;
  for (size_t at = 0; at < text.size();) {
    UChar32 c;
    U16_NEXT(text, at, text.size(), c);
    Append(bytes, c);
  }
  return bytes;
}

std::string ToLower(std::string_view text) { return Mapped(text, u_tolower); }
std::string ToUpper(std::string_view text) { return Mapped(text, u_toupper); }

int CompareNames(std::string_view a, std::string_view b) {
  UErrorCode status = U_ZERO_ERROR;
  static UCollator* const collator = ucol_open("", &status);
  if (a == b) return 0;
  if (!collator || a.empty() || b.empty()) return Compare(a, b);
  // ICU functions do nothing when the status already holds a failure, so the comparison starts
  // with a fresh one.
  status = U_ZERO_ERROR;
  return ucol_strcollUTF8(collator, a.data(), Count(a), b.data(), Count(b), &status);
}

int32_t TextHash(std::string_view text) {
  uint32_t hash = 2166136261;  // FNV-1a
  for (unsigned char c : text) hash = (hash ^ c) * 16777619;
  // A hash of 0 is replaced by 1, so no text gives 0.
  return hash ? static_cast<int32_t>(hash) : 1;
}

int ParseInt(std::string_view text) { return Parse<int>(text); }
int64_t ParseLong(std::string_view text) { return Parse<int64_t>(text); }
float ParseFloat(std::string_view text) { return Parse<float>(text); }
double ParseDouble(std::string_view text) { return Parse<double>(text); }
std::optional<int> TryParseInt(std::string_view text) { return TryParse<int>(text); }
std::optional<int64_t> TryParseLong(std::string_view text) { return TryParse<int64_t>(text); }
std::optional<double> TryParseDouble(std::string_view text) { return TryParse<double>(text); }

std::string AsTyped(std::string_view typed) {
  std::string text;
  for (char32_t c : ToCodePoints(typed)) {
    if (c == kMarkupBreaker) continue;  // Text that has been through here before stays as it is.
    // Line breaks, tabs and the two Unicode separators become blanks, so the text stays on one
    // line.
    bool isControl = u_charType(c) == U_CONTROL_CHAR || c == U'\u2028' || c == U'\u2029';
    Append(text, isControl ? U' ' : c);
    // The breaker goes behind each opening bracket and backslash: "[b]" becomes "[", the breaker,
    // then "b]".
    if (c == '[' || c == '\\') Append(text, kMarkupBreaker);
  }
  return text;
}
