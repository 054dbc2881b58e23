// Fuzzes the framing of packets: any bytes from a server, in pieces of any size, have to give messages or a GameError,
// and whole packets have to come back as they were sent.

#include <fuzzer/FuzzedDataProvider.h>

#include "net/PacketFramer.h"
#include "net/PacketRead.h"

namespace {

void ReadSomeFields(PacketRead in) {
  static constexpr void (*kReaders[])(PacketRead&) = {
      [](PacketRead& in) { in.ReadString(); },
      [](PacketRead& in) { in.ReadStringA(); },
      [](PacketRead& in) { in.ReadFixedString(in.ReadInt16()); },
      [](PacketRead& in) { in.ReadBytes(in.ReadInt32()); },
      [](PacketRead& in) { in.ReadGuid(); },
      [](PacketRead& in) { in.ReadEnum<SERVER_TYPE, int>(); },
      [](PacketRead& in) { in.ReadList<int>([&] { return in.ReadDouble(); }); },
  };
  try {
    while (in.remaining() > 0) kReaders[in.ReadByte() % std::size(kReaders)](in);
  } catch (const GameError&) {
  }
}

}  // namespace

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size) {
  FuzzedDataProvider input(data, size);
  PacketFramer server{}, client{};
  server.m_Cipher = AESCipher(AESCipher::Key{});
  client.m_Cipher = AESCipher(AESCipher::Key{});

  std::vector<uint8_t> stream;
  std::deque<std::vector<uint8_t>> sent;
  for (int left = input.ConsumeIntegralInRange(0, 4); left > 0; --left) {
    sent.push_back(input.ConsumeBytes<uint8_t>(input.ConsumeIntegral<uint8_t>()));
    server.PacketEncrpt(MessageId(input.ConsumeIntegral<uint16_t>()),
                        static_cast<PACKET_ENCRYPT_TYPE>(input.ConsumeIntegral<uint8_t>()), sent.back(), stream);
  }
  size_t piece = input.ConsumeIntegralInRange(1, 64);
  std::ranges::copy(input.ConsumeRemainingBytes<uint8_t>(), std::back_inserter(stream));

  try {
    for (size_t at = 0; at < stream.size(); at += piece) {
      std::copy_n(stream.begin() + at, std::min(piece, stream.size() - at), std::back_inserter(client.RecvStream));
      while (auto message = client.PacketDecrpt()) {
        if (!sent.empty() && message->body != sent.front()) std::abort();
        if (!sent.empty()) sent.pop_front();
        message->id.name();
        ReadSomeFields(PacketRead(std::move(message->body)));
      }
    }
  } catch (const GameError&) {
  }
  if (!sent.empty()) std::abort();
  return 0;
}
