#pragma once

/// A GUID in the byte order in which it travels: the first three groups little-endian, the rest as written.
struct WireGuid {
  /// Reads the 36-character text form; throws on anything else.
  static WireGuid Parse(std::string_view text);
  bool operator==(const WireGuid&) const = default;

  std::array<uint8_t, 16> bytes{};
};
