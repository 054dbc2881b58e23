/*
 * Splits a number into a whole part, formatted with group separators, and a fraction cut from its
 * decimal text, and writes each to its own label.
 */
#include "ui/text/DecimalNumber.h"

#include <charconv>

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(DecimalNumber)

void DecimalNumber::Describe(Fields& f) { FIELDS(label_Demical, label_Decimal); }

// Zero, negative values and NaN all fail `value > 0` and show as "0" with an empty fraction.
void DecimalNumber::Set_Value(double value, int digit) {
  std::string whole = "0", fraction;
  if (value > 0) whole = Format("{0:n0}", std::trunc(value));
  if (value > 0 && digit > 0) {
    // The digits are cut as text: by arithmetic, 0.29 would become 0.28.
    char buffer[400];
    std::string_view text(buffer, std::to_chars(buffer, std::end(buffer), value, std::chars_format::fixed).ptr);
    size_t point = text.find('.');
    fraction = point == text.npos ? "." : text.substr(point);
    // Cuts or pads to the point and `digit` places: with 2 digits, 3.14159 gives ".14" and 5 gives
    // ".00".
    fraction.resize(digit + 1, '0');
  }
  UIUtil::SetLabel(label_Demical, whole);
  UIUtil::SetLabel(label_Decimal, fraction);
}

}  // namespace Unit
