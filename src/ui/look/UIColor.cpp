#include "ui/look/UIColor.h"

#include <charconv>

namespace {

int FromFraction(float value) { return TruncToInt(value * 255); }

int FromHex(std::string_view digits) {
  int value = 0;
  auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value, 16);
  return error == std::errc() && end == digits.data() + digits.size() ? value : 255;
}

}  // namespace

UIColor::UIColor(float r, float g, float b, float a)
    : UIColor(FromFraction(r), FromFraction(g), FromFraction(b), FromFraction(a)) {}

UIColor::UIColor(std::string_view rgba) {
  auto pair = [&](size_t at) { return at + 2 <= rgba.size() ? rgba.substr(at, 2) : ""; };
  SetStringColor(pair(0), pair(2), pair(4), pair(6));
}

void UIColor::SetStringColor(std::string_view red, std::string_view green, std::string_view blue,
                             std::string_view alpha) {
  Set(FromHex(red), FromHex(green), FromHex(blue), FromHex(alpha));
}

std::string UIColor::ToString() const { return Format("{0:X2}{1:X2}{2:X2}", r, g, b); }

std::string UIColor::ToString(const Text& contents) const { return Format("[{0}]{1}[-]", ToString(), contents.str()); }
