#include "net/PacketFramer.h"
#include "tests/support/Wire.h"

namespace {

using enum PACKET_ENCRYPT_TYPE;
using testing::ElementsAre;
using Bytes = std::vector<uint8_t>;

Bytes Framed(PacketFramer& framer, PACKET_ENCRYPT_TYPE cipher, const Bytes& body) {
  Bytes packet;
  framer.PacketEncrpt(PROTOCOL_TYPE::R_USER_DELETE_PREPARE, cipher, body, packet);
  return packet;
}

TEST(MessageIds, EveryRequestIsFollowedByItsAnswer) {
  int requests = 0;
  for (uint16_t value = 1000; value < 11100; ++value) {
    std::string name = MessageId(value).name();
    if (!name.starts_with("R_")) continue;
    ++requests;
    EXPECT_EQ(MessageId(value + 1).name(), "A" + Replace(name.substr(1), "ACCUMULARE", "ACCUMULATE"));
  }
  EXPECT_GT(requests, 300);
}

TEST(Bodies, FieldsHaveTheirWireForm) {
  EXPECT_EQ(BodyBytes(true, int16_t{-2}, 0x01020304, 1.0f), (Bytes{1, 0xFE, 0xFF, 4, 3, 2, 1, 0, 0, 0x80, 0x3F}));
  EXPECT_EQ(BodyBytes("a한", "", Ascii{"é!"}), (Bytes{4, 0, 'a', 0, 0x5C, 0xD5, 0, 0, 2, 0, '?', '!'}));
  EXPECT_EQ(BodyBytes(Counted<uint8_t>(std::vector<int16_t>{5, 6})), (Bytes{2, 5, 0, 6, 0}));
  EXPECT_EQ(BodyBytes(WireGuid::Parse("03020100-0504-0706-0809-0a0b0c0d0e0f")),
            (Bytes{0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15}));

  auto in = Body(uint8_t{2}, "⚾😀", int64_t{-5'000'000'000}, 0.25);
  EXPECT_TRUE(in.ReadBoolean());
  EXPECT_EQ(in.ReadString(), "⚾😀");
  EXPECT_EQ(in.ReadInt64(), -5'000'000'000);
  EXPECT_EQ(in.ReadDouble(), 0.25);
  EXPECT_EQ(PacketRead({' ', 0, 'a', 0, 0, 0, 'x', 0}).ReadFixedString(8), "a");
  EXPECT_EQ(PacketRead({2, 0, 'a', 0xE9}).ReadStringA(), "a?");
}

TEST(Bodies, ImpossibleDataThrows) {
  EXPECT_THROW(Body(int16_t{1}).ReadInt32(), GameError);
  EXPECT_THROW(Body(uint16_t{6}, 1).ReadString(), GameError);
  EXPECT_THROW(Body(1).ReadBytes(-1), GameError);
  EXPECT_THROW(Body(-1, 0).ReadCount<int>(), GameError);
  EXPECT_THROW(Body(2'000'000'000, 0).ReadCount<int>(), GameError);
  EXPECT_THROW(Body(uint8_t{5}, 0.0).ReadCount(4), GameError);
  EXPECT_THROW((Body(257).ReadEnum<SERVER_TYPE, int>()), GameError);
  EXPECT_EQ(Body(uint8_t{4}, 0).ReadCount(4), 4);
}

TEST(Framing, PacketsHaveTheirWireForm) {
  PacketFramer framer;
  EXPECT_EQ(Framed(framer, pET_NONE, {'a', 'b', 'c'}), (Bytes{11, 0, 14, 1, 0x26, 1, 0x64, 0x1B, 'a', 'b', 'c'}));
  EXPECT_EQ(Framed(framer, pET_XOR, {1, 2}), (Bytes{10, 0, 25, 2, 3, 0, 0x64, 0x1B, 3, 0}));
  Bytes wrapped = Framed(framer, pET_NONE, Bytes(300, 0xFF));
  EXPECT_EQ(wrapped[4] | wrapped[5] << 8, 10964);
  EXPECT_EQ(Framed(framer, pET_AES, {}).size(), 8u + 16);

  // Encrypt the example from the AES standard; a whole block of padding follows it.
  AESCipher cipher({0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15});
  Bytes plain;
  for (int i = 0; i < 16; ++i) plain.push_back(i * 0x11);
  Bytes secret = cipher.Encrypt(plain);
  EXPECT_EQ(secret.size(), 32u);
  EXPECT_THAT(Bytes(secret.begin(), secret.begin() + 4), ElementsAre(0x69, 0xC4, 0xE0, 0xD8));
}

TEST(Framing, MessagesMayArriveByteByByteAndSequenceNumbersWrap) {
  PacketFramer server, client;
  client.m_Cipher = AESCipher(server.CipherKey());
  for (int i = 0; i < 450; ++i) {
    Bytes body(i % 35, i);
    Bytes packet = Framed(server, std::array{pET_NONE, pET_AES, pET_XOR}[i % 3], body);
    ASSERT_EQ(packet[3], i % 200 + 1);
    for (uint8_t byte : packet) {
      ASSERT_FALSE(client.PacketDecrpt());
      client.RecvStream.push_back(byte);
    }
    ASSERT_EQ(client.PacketDecrpt().value().body, body);
  }
}

TEST(Framing, DamagedPacketsThrow) {
  const std::pair<const char*, Bytes> cases[] = {
      {"sequence", {9, 0, 14, 2, 1, 0, 0, 0, 1}}, {"Check sum", {9, 0, 14, 1, 2, 0, 0, 0, 1}},
      {"size", {0, 0, 14, 1, 0, 0, 0, 0}},        {"size", {7, 0, 14, 1, 0, 0, 0, 0}},
      {"Decrypt", {9, 0, 13, 1, 1, 0, 0, 0, 1}},  {"Decrypt", {8, 0, 13, 1, 0, 0, 0, 0}},
  };
  for (const auto& [complaint, bytes] : cases) {
    PacketFramer framer;
    framer.RecvStream = bytes;
    EXPECT_THAT([&] { framer.PacketDecrpt(); }, testing::ThrowsMessage<GameError>(testing::HasSubstr(complaint)));
  }
}

}  // namespace
