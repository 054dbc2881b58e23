#pragma once

namespace Net {

/// What became of a message: the server's result in the low half, the client's own in the high half.
struct Result {
  constexpr Result() = default;
  constexpr explicit Result(uint32_t code) : code(code) {}
  constexpr Result(uint16_t server, uint16_t client) : code(server | uint32_t{client} << 16) {}

  constexpr uint16_t server() const { return code & 0xFFFF; }
  constexpr uint16_t client() const { return code >> 16; }
  constexpr bool isOK() const { return code == 0; }
  constexpr bool isServerOK() const { return server() == 0; }
  constexpr bool isClientOK() const { return client() == 0; }
  std::string ToString() const { return Format("{0}/{1}", server(), client()); }
  bool operator==(const Result&) const = default;

  static const Result OK, Failed, Locked;
  /// The answer names something that the client does not have, or delivers nothing.
  static const Result Missing;

  uint32_t code = 0;
};

inline constexpr Result Result::OK{}, Result::Failed{0, 1}, Result::Locked{0, 2}, Result::Missing{0, 1001};

}  // namespace Net
