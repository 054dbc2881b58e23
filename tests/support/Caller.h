#pragma once

#include "net/PacketFramer.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"

/// A minimal client: it sends messages and reads answers, without any of the game.
class Caller {
 public:
  /// `pump` runs after every message that was sent, for a server that has no thread of its own.
  explicit Caller(uint16_t port, std::function<void()> pump = {});
  Caller(const Caller&) = delete;
  ~Caller();

  template <class... Values>
  void Tell(MessageId id, const Values&... fields) {
    TellBody(id, PacketWriter().Write(fields...).body());
  }
  /// Sends a request and waits for the answer; throws if the server disconnects first.
  template <class... Values>
  PacketRead Ask(MessageId id, const Values&... fields) {
    Tell(id, fields...);
    return Await(MessageId(id.value + 1));
  }
  /// Returns the names of the messages that have come since the last answer or the last call, without latency probes.
  std::vector<std::string> Heard();

  int token = 0;

 private:
  void TellBody(MessageId id, std::span<const uint8_t> body);
  PacketRead Await(MessageId id);
  bool Receive(int milliseconds);

  int socket_;
  std::function<void()> pump_;
  PacketFramer framer_;
};
