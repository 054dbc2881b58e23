#pragma once

#include <random>

#include "engine/base/Date.h"
#include "net/NetworkTypes.h"
#include "net/PacketFramer.h"
#include "net/PacketWriter.h"
#include "standin/User.h"

namespace StandIn {

class Peers;
class Server;

/// One client's connection to a server.
class Session {
 public:
  Session(Server& server, int handle) : server(server), handle_(handle) {}
  ~Session();
  Session(const Session&) = delete;

  Peers& peers() const;
  /// The user who has signed in on this connection; throws before that.
  User& user() const;
  void SignIn(const User& user) { userKey = user.userKey; }

  /// `fields` are what `PacketWriter::Write` takes.
  template <class... Values>
  void Send(MessageId id, const Values&... fields) {
    SendBody(id, PacketWriter().Write(fields...).body());
  }
  /// Answers the request that is being handled.
  template <class... Values>
  void Reply(const Values&... fields) {
    Send(MessageId(request_.value + 1), fields...);
  }
  /// Answers the request with a code first, which is sent in the underlying type of its enumeration.
  template <class Code, class... Values>
    requires std::is_enum_v<Code>
  void Reply(Code code, const Values&... fields) {
    Reply(static_cast<std::underlying_type_t<Code>>(code), fields...);
  }
  void SendBody(MessageId id, std::span<const uint8_t> body);
  /// Ends the connection once everything was sent.
  void Close() { isClosing_ = true; }

  /// Lets the client reconnect after a loss of this connection, and returns the token key that it must show then.
  int IssueTicket();

  /// Reads, answers and writes; false when the connection is over.
  bool Poll();
  /// Only writes what waits; false when the connection is over.
  bool Flush();

  int handle() const { return handle_; }

  Server& server;
  PacketFramer framer;
  /// Not 0 once the connect message was accepted.
  int gameToken = 0;
  /// Not 0 once a user has signed in.
  int userKey = 0;

 private:
  using Clock = std::chrono::steady_clock;
  struct Outgoing {
    Clock::time_point queued;
    std::vector<uint8_t> bytes;
    DateTime afterLag;
  };

  DateTime AfterLag();
  bool Read();
  void Handle(PacketFramer::Message message);
  void Queue(MessageId id, std::span<const uint8_t> body);
  void ReleaseDuePackets();
  bool Write();

  int handle_;
  MessageId request_;
  std::minstd_rand jitter_;
  std::deque<std::pair<DateTime, std::vector<uint8_t>>> arriving_;
  std::deque<Outgoing> held_;
  std::vector<uint8_t> unsent_;
  bool isClosing_ = false, isSilent_ = false;
};

}  // namespace StandIn
