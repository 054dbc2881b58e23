#include "net/PacketFramer.h"

#include <bit>

using enum PACKET_ENCRYPT_TYPE;
using NetworkConstants::HEADER_SIZE;

namespace {

struct Header {
  uint16_t size;
  PACKET_ENCRYPT_TYPE cipher;
  uint8_t sequence;
  uint16_t checksum;
  uint16_t id;
};
static_assert(sizeof(Header) == HEADER_SIZE);

uint16_t Checksum(std::span<const uint8_t> payload) {
  return static_cast<uint16_t>(std::accumulate(payload.begin(), payload.end(), 0u));
}

}  // namespace

bool PacketFramer::Fits(size_t bodySize, PACKET_ENCRYPT_TYPE cipher) {
  return (cipher == pET_AES ? AESCipher::EncryptedSize(bodySize) : bodySize) <= NetworkConstants::MAX_PAYLOAD_SIZE;
}

void PacketFramer::PacketEncrpt(MessageId id, PACKET_ENCRYPT_TYPE cipher, std::span<const uint8_t> body,
                                std::vector<uint8_t>& out) {
  if (!Fits(body.size(), cipher)) throw GameError(Format("{0} is too long for a packet", id.name()));
  uint8_t sequence = IncSendCount();
  std::vector<uint8_t> enciphered;
  std::span<const uint8_t> payload = body;
  if (cipher == pET_AES) payload = enciphered = m_Cipher.Encrypt(body);
  if (cipher == pET_XOR) payload = enciphered = AESCipher::EncryptXOR(body, sequence);

  Header header{static_cast<uint16_t>(HEADER_SIZE + payload.size()), cipher, sequence, Checksum(payload), id.value};
  auto headerBytes = std::bit_cast<std::array<uint8_t, HEADER_SIZE>>(header);
  out.insert(out.end(), headerBytes.begin(), headerBytes.end());
  out.insert(out.end(), payload.begin(), payload.end());
}

std::optional<PacketFramer::Message> PacketFramer::PacketDecrpt() {
  auto available = std::span(RecvStream).subspan(nRecvStreamPos);
  Header header{};
  if (available.size() >= HEADER_SIZE) std::memcpy(&header, available.data(), HEADER_SIZE);
  if (available.size() < HEADER_SIZE || available.size() < header.size) {
    RecvStream.erase(RecvStream.begin(), RecvStream.begin() + std::exchange(nRecvStreamPos, 0));
    return std::nullopt;
  }

  if (header.sequence != IncRecvCount()) {
    throw GameError(
        Format("Network!! Packet sequence error!! btSequence:{0}, m_RecvCount:{1}", header.sequence, m_RecvCount));
  }
  if (header.size < HEADER_SIZE) throw GameError(Format("Network!! Packet size error!! size:{0}", header.size));
  auto payload = available.subspan(HEADER_SIZE, header.size - HEADER_SIZE);
  if (uint16_t sum = Checksum(payload); sum != header.checksum) {
    throw GameError(
        Format("Network!! Packet Check sum error!! usCheckSum:{0}, packetCheckSum:{1}", sum, header.checksum));
  }
  nRecvStreamPos += header.size;

  MessageId id(header.id);
  if (header.cipher == pET_AES) return Message{id, m_Cipher.Decrypt(payload)};
  if (header.cipher == pET_XOR) return Message{id, AESCipher::DecryptXOR(payload, header.sequence)};
  return Message{id, {payload.begin(), payload.end()}};
}
