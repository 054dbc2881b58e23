/*
 * Connects to a server on the loopback address and exchanges framed messages with it. The
 * constructor sends the framer's cipher key and keeps the token from the answer. Ask sends through
 * TellBody, which runs the pump, and then waits in Await. Await and Heard take messages from the
 * same framer, so whatever Await skips on its way to an answer is dropped and Heard will not
 * report it.
 */
#include "tests/support/Caller.h"

#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

Caller::Caller(uint16_t port, std::function<void()> pump)
    : socket_(socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0)), pump_(std::move(pump)) {
  int on = 1;
  setsockopt(socket_, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
  sockaddr_in address{.sin_family = AF_INET, .sin_port = htons(port), .sin_addr = {htonl(INADDR_LOOPBACK)}};
  if (connect(socket_, reinterpret_cast<sockaddr*>(&address), sizeof address)) throw GameError("no server");
  auto key = [&](PacketWriter& out) { out.WriteBytes(framer_.CipherKey()); };
  token =
      Ask(PROTOCOL_SYSTEM::NET_CONNECT, WireGuid::Parse(NetworkConstants::ConnectUUID), uint8_t{0}, key).ReadInt32();
}

Caller::~Caller() { close(socket_); }

void Caller::TellBody(MessageId id, std::span<const uint8_t> body) {
  std::vector<uint8_t> bytes;
  framer_.PacketEncrpt(id, PACKET_ENCRYPT_TYPE::pET_NONE, body, bytes);
  // Without MSG_NOSIGNAL, writing to a closed connection would end the whole test process with
  // SIGPIPE.
  send(socket_, bytes.data(), bytes.size(), MSG_NOSIGNAL);
  if (pump_) pump_();
}

bool Caller::Receive(int milliseconds) {
  std::array<uint8_t, 4096> bytes;
  pollfd waiting{socket_, POLLIN};
  ssize_t count = poll(&waiting, 1, milliseconds) == 1 ? recv(socket_, bytes.data(), bytes.size(), 0) : 0;
  if (count > 0) framer_.RecvStream.insert(framer_.RecvStream.end(), bytes.begin(), bytes.begin() + count);
  // A timeout, a closed connection and an error all count as nothing received.
  return count > 0;
}

PacketRead Caller::Await(MessageId id) {
  do {
    while (auto message = framer_.PacketDecrpt()) {
      if (message->id == id) return PacketRead(std::move(message->body));
    }
  } while (Receive(pump_ ? 1000 : 60'000));
  throw GameError("hung up");
}

std::vector<std::string> Caller::Heard() {
  while (Receive(0)) continue;
  std::vector<std::string> names;
  while (auto message = framer_.PacketDecrpt()) {
    if (message->id != PROTOCOL_TYPE_AX::E_MATCH_LATENCY) names.push_back(message->id.name());
  }
  return names;
}
