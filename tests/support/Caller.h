#pragma once

#include "net/PacketFramer.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"

/// A client of the fewest possible parts.
class Caller {
 public:
  /// `pump` gives a server without a thread of its own its turn, after everything that is said.
  explicit Caller(uint16_t port, std::function<void()> pump = {});
  Caller(const Caller&) = delete;
  ~Caller();

  template <class... Values>
  void Tell(MessageId id, const Values&... fields) {
    TellBody(id, PacketWriter().Write(fields...).body());
  }
  /// Waits for the answer; throws when the server hangs up first.
  template <class... Values>
  PacketRead Ask(MessageId id, const Values&... fields) {
    Tell(id, fields...);
    return Await(MessageId(id.value + 1));
  }
  /// The names of the messages that have come since the last answer or look, but for latency probes.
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
