/*
 * Tests for letters and finds word beginnings with ICU, whose break iterator is made once and
 * kept.
 */
#include "engine/base/Letters.h"

#include <unicode/brkiter.h>
#include <unicode/uchar.h>

bool IsAlphanumeric(std::string_view text) { return std::ranges::all_of(ToCodePoints(text), u_isalnum); }

std::vector<bool> WordBegins(std::u32string_view text) {
  UErrorCode status = U_ZERO_ERROR;
  static const std::unique_ptr<icu::BreakIterator> words(
      icu::BreakIterator::createWordInstance(icu::Locale::getJapanese(), status));
  std::vector<bool> begins(text.size());
  if (!words) return begins;
  auto units =
      icu::UnicodeString::fromUTF32(reinterpret_cast<const UChar32*>(text.data()), static_cast<int>(text.size()));
  words->setText(units);
  // ICU places count UTF-16 units, so countChar32 turns each into a character index: behind one
  // character above U+FFFF, 2 becomes 1.
  for (int place = words->first(); place < units.length() && place != icu::BreakIterator::DONE; place = words->next())
    begins[units.countChar32(0, place)] = true;
  return begins;
}
