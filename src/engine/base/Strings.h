#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// All text is UTF-8; a damaged sequence counts as one replacement character.

std::string_view TrimView(std::string_view text);
/// Removes white space of any script from both ends.
std::string Trim(std::string_view text);
/// Keeps empty pieces.
std::vector<std::string_view> SplitViews(std::string_view text, char separator);
std::vector<std::string> Split(std::string_view text, char separator);
/// The pieces between runs of white space.
std::vector<std::string_view> Words(std::string_view text);
std::string Join(const std::vector<std::string>& pieces, std::string_view separator);
std::string Replace(std::string_view text, std::string_view from, std::string_view to);
bool HasText(std::string_view text, std::string_view part);

int CharacterCount(std::string_view text);
std::string FirstCharacters(std::string_view text, int count);
std::u32string ToCodePoints(std::string_view text);
std::string ToUtf8(std::u32string_view text);
std::u16string ToUtf16(std::string_view text);
std::string ToUtf8(std::u16string_view text);

std::string ToLower(std::string_view text);
std::string ToUpper(std::string_view text);
/// The order in which a person expects names: -1, 0 or 1.
int CompareNames(std::string_view a, std::string_view b);
/// A number that stands for the text, the same in every run; never 0.
int32_t TextHash(std::string_view text);

// Numbers may have a sign and white space around them. On anything else `Parse...` throws, and `TryParse...` returns
// nothing.
int ParseInt(std::string_view text);
int64_t ParseLong(std::string_view text);
float ParseFloat(std::string_view text);
double ParseDouble(std::string_view text);
std::optional<int> TryParseInt(std::string_view text);
std::optional<int64_t> TryParseLong(std::string_view text);
std::optional<double> TryParseDouble(std::string_view text);

/// What a user typed, made fit for one of the game's own texts: a label shows it letter for letter, on one line,
/// whatever markup, escaped line breaks or control characters it holds.
std::string AsTyped(std::string_view typed);
/// `AsTyped` puts this invisible character behind every '[' and backslash; labels draw nothing for it.
constexpr char32_t kMarkupBreaker = U'\u2060';
