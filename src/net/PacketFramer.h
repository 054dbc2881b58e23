#pragma once

#include "net/AESCipher.h"
#include "net/NetworkTypes.h"

/// Turns the messages of one connection into packets with a sequence number and a checksum, enciphers them if wanted,
/// and turns received packets back into messages.
class PacketFramer {
 public:
  struct Message {
    MessageId id;
    std::vector<uint8_t> body;
  };

  static bool Fits(size_t bodySize, PACKET_ENCRYPT_TYPE cipher);

  /// Appends the packet to `out`; throws when the body does not fit.
  void PacketEncrpt(MessageId id, PACKET_ENCRYPT_TYPE cipher, std::span<const uint8_t> body, std::vector<uint8_t>& out);
  /// Takes the next packet from `RecvStream`; returns nothing while the packet is incomplete. Throws if it is damaged.
  /// The connection is of no more use then, because nothing marks where the next packet begins.
  std::optional<Message> PacketDecrpt();

  int SendCount() const { return m_SendCount; }
  int RecvCount() const { return m_RecvCount; }
  const AESCipher::Key& CipherKey() const { return m_Cipher.GetKey(); }

  AESCipher m_Cipher;
  /// What has arrived is appended here.
  std::vector<uint8_t> RecvStream;

 private:
  uint8_t IncSendCount() { return m_SendCount = m_SendCount % NetworkConstants::MAX_PACKET_SEQUENCE + 1; }
  uint8_t IncRecvCount() { return m_RecvCount = m_RecvCount % NetworkConstants::MAX_PACKET_SEQUENCE + 1; }

  int m_SendCount = 0, m_RecvCount = 0;
  size_t nRecvStreamPos = 0;
};
