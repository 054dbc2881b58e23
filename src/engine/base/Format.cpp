/*
 * Turns a pattern with numbered placeholders, and the values for them, into text. FormatList walks
 * the pattern and hands the inside of a placeholder to Fill, which picks the argument and calls
 * the Shown overload for its type. A number that needs rounding becomes a Decimal, a string of
 * digits with a movable point, so that rounding and percentages work on decimal digits and not on
 * binary fractions. Styled then chooses Fixed, General or Pictured by the pattern. General in turn
 * uses Format to write an exponent.
 */
#include "engine/base/Format.h"

#include <charconv>

namespace {

// Bounds the padding on both sides; it also keeps INT_MIN away from std::abs in Fill, where it
// would overflow.
constexpr int kMaxWidth = 999;

bool IsDigit(char c) { return c >= '0' && c <= '9'; }

template <class T>
std::optional<T> Whole(std::string_view text) {
  T value{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  return error == std::errc() && end == text.data() + text.size() ? std::optional(value) : std::nullopt;
}

/// A number as 0.digits x 10^point. It is rounded in decimal, so 0.2675f shows as .268 the way a person expects.
struct Decimal {
  // `negative` must stay declared before `digits`: it is set first and then serves as the number
  // of characters to cut, 1 for the minus sign, else 0.
  explicit Decimal(long long value) : negative(value < 0), digits(std::to_string(value).substr(negative)) {
    point = Count(digits);
    Tidy();
  }
  Decimal(double value, int significant) : negative(value < 0) {
    char text[32];
    char* end =
        std::to_chars(text, std::end(text), std::abs(value), std::chars_format::scientific, significant - 1).ptr;
    char* mark = std::find(text, end, 'e');
    // For 0.2675f the text is "2.675000e-01": the digits become "2675000", the exponent -1 makes
    // the point 0, and Tidy leaves "2675".
    digits = text[0] + std::string(text + 2, mark);
    point = ParseInt({mark + 1, end}) + 1;
    Tidy();
  }

  void Tidy() {
    digits.erase(digits.find_last_not_of('0') + 1);
    // Zero is held as no digits, with the point at 0 and no sign, so a small negative number that
    // rounds away loses its minus.
    if (digits.empty()) negative = false, point = 0;
  }
  void Shift(int places) {
    if (!digits.empty()) point += places;
  }
  /// Rounds halves away from zero.
  void Round(int decimals) {
    // The number of leading digits that survive. Below 0, even the first dropped place is a zero,
    // so the number becomes zero.
    int kept = point + decimals;
    if (kept >= Count(digits)) return;
    bool up = kept >= 0 && digits[kept] >= '5';
    digits.resize(std::max(kept, 0));
    if (up) {
      // Nines at the end carry over and drop out: 0.96 to one decimal keeps "9", which empties, so
      // "0" with the point one further becomes "1", that is 1.0.
      digits.erase(digits.find_last_not_of('9') + 1);
      if (digits.empty()) digits = "0", ++point;
      ++digits.back();
    }
    Tidy();
  }

  // Places before the first digit or after the last read as 0, which gives WholePart and Fraction
  // their padding.
  char Digit(int index) const { return HasIndex(digits, index) ? digits[index] : '0'; }
  std::string Sign() const { return negative ? "-" : ""; }
  std::string WholePart(int least, bool grouped) const {
    std::string text;
    for (int left = std::max(point, least); left > 0; --left) {
      text += Digit(point - left);
      if (grouped && left > 1 && left % 3 == 1) text += ',';
    }
    return text;
  }
  /// The decimal point and the digits after it, at least `least` of them; empty when there are none.
  std::string Fraction(int least) const {
    std::string text;
    for (int i = 0; i < std::max(least, Count(digits) - point); ++i) text += Digit(point + i);
    return text.empty() ? text : '.' + text;
  }

  bool negative;
  std::string digits;
  int point;
};

std::string Fixed(Decimal number, int decimals, bool grouped) {
  number.Round(decimals);
  return number.Sign() + number.WholePart(1, grouped) + number.Fraction(decimals);
}

std::string General(Decimal number, int significant) {
  int exponent = number.point - 1;
  // Plain digits serve for exponents from -4 to significant - 1; beyond that, 0.00000015 becomes
  // 1.5E-07. With the point set to 1 the exponent is 0, so the inner call ends here.
  if (exponent < significant && exponent > -5) return number.Sign() + number.WholePart(1, false) + number.Fraction(0);
  number.point = 1;
  return Format("{0}E{1}{2:D2}", General(number, significant), exponent < 0 ? "-" : "+", std::abs(exponent));
}

/// Writes a number by a pattern such as "#,##0.00": "0" is a digit, "#" one that may be missing, "," puts commas
/// between the thousands, and "%" makes it a percentage. In "+0;-0;0" the parts are for positive numbers, negative ones
/// and zero.
std::string Pictured(Decimal number, std::string_view pattern) {
  auto sections = SplitViews(pattern, ';');
  // An absent or empty part falls back to the first. The second part brings its own sign, so the
  // number's is dropped.
  size_t section = number.negative ? 1 : number.digits.empty() ? 2 : 0;
  if (section >= sections.size() || sections[section].empty()) section = 0;
  if (section == 1) number.negative = false;
  pattern = sections[section];

  size_t first = pattern.find_first_of("0#.");
  if (first == pattern.npos) return std::string(pattern);
  size_t end = pattern.find_last_of("0#.") + 1;
  auto body = pattern.substr(first, end - first);
  auto whole = body.substr(0, body.find('.'));
  auto fraction = body.substr(std::min(whole.size() + 1, body.size()));
  auto places = [](std::string_view part) {
    return static_cast<int>(std::ranges::count_if(part, [](char c) { return c == '0' || c == '#'; }));
  };
  if (HasText(pattern, "%")) number.Shift(2);
  number.Round(places(fraction));
  // The places from the first "0" on are the least to show: 1 in "#,##0.00", so 1234.5 gives
  // "1,234.50"; none in "#.000", so 0.5 gives ".500".
  return number.Sign() + Replace(pattern.substr(0, first), ",", "") +
         number.WholePart(places(whole.substr(std::min(whole.find('0'), whole.size()))), HasText(whole, ",")) +
         number.Fraction(places(fraction.substr(0, fraction.rfind('0') + 1))) + std::string(pattern.substr(end));
}

/// A letter and an optional precision, such as "n0"; the letter is 0 for any other pattern.
struct Style {
  explicit Style(std::string_view pattern) {
    if (pattern.empty() || pattern.size() > 3 || !std::ranges::all_of(pattern.substr(1), IsDigit)) return;
    // Setting this bit lowers a capital letter and leaves "0" and "#" alone, so a short picture
    // such as "00" still ends up in Pictured.
    letter = pattern[0] | 0x20;
    precision = Whole<int>(pattern.substr(1));
  }
  char letter = 0;
  std::optional<int> precision;
};

std::string Styled(Decimal number, int significant, std::string_view pattern) {
  Style style(pattern);
  int decimals = style.precision.value_or(2);
  if (pattern.empty() || style.letter == 'g' || style.letter == 'd') return General(number, significant);
  if (style.letter == 'f' || style.letter == 'n') return Fixed(number, decimals, style.letter == 'n');
  if (style.letter != 'p') return Pictured(number, pattern);
  number.Shift(2);
  return Fixed(number, decimals, true) + " %";
}

std::string Shown(const std::string& text, std::string_view) { return text; }

std::string Shown(long long number, std::string_view pattern) {
  if (pattern.empty()) return std::to_string(number);
  Style style(pattern);
  int width = style.precision.value_or(1);
  // The sign stands outside the width: -5 with "D2" gives "-05".
  if (style.letter == 'd') return (number < 0 ? "-" : "") + Decimal(number).WholePart(std::max(width, 1), false);
  if (style.letter != 'x') return Styled(Decimal(number), 19, pattern);
  // A negative value in the int range shows as 32 bits, so -1 gives ffffffff and not sixteen
  // digits.
  unsigned long long bits = number < 0 && number >= INT32_MIN ? static_cast<uint32_t>(number) : number;
  char text[128];
  std::snprintf(text, sizeof text, pattern[0] == 'X' ? "%0*llX" : "%0*llx", std::max(width, 1), bits);
  return text;
}

template <std::floating_point F>
std::string Shown(F number, std::string_view pattern) {
  if (std::isnan(number)) return "NaN";
  if (std::isinf(number)) return number < 0 ? "-Infinity" : "Infinity";
  int significant = std::is_same_v<F, float> ? 7 : 15;
  return Styled(Decimal(number, significant), significant, pattern);
}

/// The text for a placeholder with "index[,width][:pattern]" inside; none for a bad one.
std::optional<std::string> Fill(std::string_view inside, std::initializer_list<FormatArgument> arguments) {
  auto head = inside.substr(0, inside.find(':'));
  auto pattern = inside.substr(std::min(head.size() + 1, inside.size()));
  size_t comma = head.find(',');
  auto index = Whole<size_t>(TrimView(head.substr(0, comma)));
  auto width = comma == head.npos ? 0 : TryParseInt(head.substr(comma + 1));
  if (!index || *index >= arguments.size() || !width || *width > kMaxWidth || *width < -kMaxWidth) return {};

  auto text = std::visit([&](const auto& value) { return Shown(value, pattern); }, arguments.begin()[*index].value);
  // A positive width fills on the left, a negative one on the right; longer text is kept whole.
  if (*width != 0) text.insert(*width > 0 ? 0 : text.size(), std::max(0, std::abs(*width) - CharacterCount(text)), ' ');
  return text;
}

}  // namespace

std::string FormatList(std::string_view pattern, std::initializer_list<FormatArgument> arguments) {
  std::string text;
  text.reserve(pattern.size());
  for (size_t at = 0; at < pattern.size(); ++at) {
    char c = pattern[at];
    if ((c == '{' || c == '}') && at + 1 < pattern.size() && pattern[at + 1] == c) {
      ++at;
    } else if (size_t close = c == '{' ? pattern.find('}', at) : pattern.npos; close != pattern.npos) {
      // A placeholder that fails leaves its brace as plain text, and the scan goes on just behind
      // it. Filled text is not scanned again.
      if (auto filled = Fill(pattern.substr(at + 1, close - at - 1), arguments)) {
        text += *filled;
        at = close;
        continue;
      }
    }
    text += c;
  }
  return text;
}
