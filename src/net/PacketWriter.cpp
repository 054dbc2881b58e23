#include "net/PacketWriter.h"

#include "net/NetworkManager.h"

PacketWriter& PacketWriter::_HeaderEx(NetworkManager& manager, MessageId id, PACKET_ENCRYPT_TYPE cipher) {
  net = &manager;
  packetType = id;
  eNC = cipher;
  return *this;
}

void PacketWriter::Serialize(std::string_view text) {
  std::u16string units = ToUtf16(text);
  size_t size = units.size() * sizeof(char16_t);
  WriteCount<uint16_t>(size).WriteBytes({reinterpret_cast<const uint8_t*>(units.data()), size});
}

void PacketWriter::SerializeA(std::string_view text) {
  std::u16string units = ToUtf16(text);
  WriteCount<uint16_t>(units.size());
  for (char16_t unit : units) body_.push_back(unit < 0x80 ? unit : '?');
}

void PacketWriter::WriteBytes(std::span<const uint8_t> bytes) { body_.insert(body_.end(), bytes.begin(), bytes.end()); }

bool PacketWriter::Send(SERVER_TYPE server, bool bSystem) {
  if (isSpoiled_) Log::Error("#Network {0} not sent: a text or a list is too long", packetType.name());
  return net && !isSpoiled_ && net->AppendNetworkSendQ({packetType, eNC, body_, server}, bSystem);
}
