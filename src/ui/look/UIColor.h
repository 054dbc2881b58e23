#pragma once

/// A colour of four bytes, with its hexadecimal text and label markup. Components are clamped.
struct UIColor {
  constexpr UIColor() = default;
  constexpr UIColor(int r, int g, int b, int a = 255) { Set(r, g, b, a); }
  UIColor(float r, float g, float b, float a = 1);
  UIColor(const Color& color) : UIColor(color.r, color.g, color.b, color.a) {}
  /// "RRGGBB" or "RRGGBBAA"; a pair that is missing or not hexadecimal counts as FF.
  explicit UIColor(std::string_view rgba);
  UIColor(std::string_view r, std::string_view g, std::string_view b, std::string_view a) {
    SetStringColor(r, g, b, a);
  }

  constexpr void Set(int red, int green, int blue, int alpha) {
    r = ToByte(red), g = ToByte(green), b = ToByte(blue), a = ToByte(alpha);
  }
  void SetStringColor(std::string_view red, std::string_view green, std::string_view blue, std::string_view alpha);

  constexpr operator Color() const { return Color::Bytes(r, g, b, a); }
  /// "RRGGBB"
  std::string ToString() const;
  /// "[RRGGBB]contents[-]"
  std::string ToString(const Text& contents) const;
  bool operator==(const UIColor&) const = default;

  uint8_t r = 0, g = 0, b = 0, a = 255;

 private:
  static constexpr uint8_t ToByte(int value) { return static_cast<uint8_t>(std::clamp(value, 0, 255)); }
};
