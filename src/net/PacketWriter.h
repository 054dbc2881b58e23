#pragma once

#include <bit>

#include "net/NetworkTypes.h"
#include "net/WireGuid.h"

class NetworkManager;

static_assert(std::endian::native == std::endian::little, "numbers are copied to and from the wire as they are");

/// Marks a text that travels with one byte per character.
struct Ascii {
  std::string_view text;
};

/// Builds the body of one message. The C++ type of a value decides its width on the wire.
class PacketWriter {
 public:
  /// Says which message this is; a body without it cannot be sent.
  PacketWriter& _HeaderEx(NetworkManager& manager, MessageId id, PACKET_ENCRYPT_TYPE cipher);

  /// Takes bool, uint8_t, int16_t, uint16_t, int, uint32_t, int64_t, float and double; cast enumerations and sizes.
  template <class T>
    requires(std::is_arithmetic_v<T> && !std::is_same_v<T, size_t>)
  void Serialize(T value) {
    WriteBytes(std::bit_cast<std::array<uint8_t, sizeof(T)>>(value));
  }
  void Serialize(std::string_view text);
  void Serialize(Ascii text) { SerializeA(text.text); }
  void Serialize(const WireGuid& guid) { WriteBytes(guid.bytes); }
  /// Lets a function write several fields.
  void Serialize(const std::invocable<PacketWriter&> auto& write) { write(*this); }
  void SerializeA(std::string_view text);
  void WriteBytes(std::span<const uint8_t> bytes);

  template <class... Values>
  PacketWriter& Write(const Values&... values) {
    (Serialize(values), ...);
    return *this;
  }
  /// If the count does not fit `Wire`, `Send` will fail.
  template <std::integral Wire>
  PacketWriter& WriteCount(size_t count) {
    isSpoiled_ |= !std::in_range<Wire>(count);
    return Write(static_cast<Wire>(count));
  }

  /// Queues the message; false when a text, a count or the whole is too long for the wire.
  bool Send(SERVER_TYPE server, bool bSystem = false);
  bool SendPacketBx(bool bSystem = false) { return Send(SERVER_TYPE::BSERVER, bSystem); }
  bool SendPacketEx(bool bSystem = false) { return Send(SERVER_TYPE::GSERVER, bSystem); }
  bool SendPacketAx(bool bSystem = false) { return Send(SERVER_TYPE::ASERVER, bSystem); }
  bool SendPacketCx(bool bSystem = false) { return Send(SERVER_TYPE::CSERVER, bSystem); }

  const std::vector<uint8_t>& body() const { return body_; }

 private:
  NetworkManager* net = nullptr;
  MessageId packetType;
  PACKET_ENCRYPT_TYPE eNC = PACKET_ENCRYPT_TYPE::pET_NONE;
  std::vector<uint8_t> body_;
  bool isSpoiled_ = false;
};

/// A field for `Write`: the list's length as `Wire`, then `write(writer, element)` for each element.
template <std::integral Wire, class List, class WriteOne>
auto Counted(const List& list, WriteOne write) {
  return [&list, write](PacketWriter& writer) {
    writer.WriteCount<Wire>(std::size(list));
    for (const auto& element : list) write(writer, element);
  };
}

/// The same for elements that are one field each.
template <std::integral Wire, class List>
auto Counted(const List& list) {
  return Counted<Wire>(list, [](PacketWriter& writer, const auto& element) { writer.Serialize(element); });
}
