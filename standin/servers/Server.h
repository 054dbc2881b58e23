#pragma once

#include <poll.h>

#include "standin/servers/Faults.h"
#include "standin/servers/Session.h"

namespace StandIn {

/// One listening port on loopback and its connections.
class Server {
 public:
  using Handler = std::function<void(Session&, PacketRead&)>;

  /// 0 means any free port, and so does a port that is in use.
  Server(Peers& peers, SERVER_TYPE type, uint16_t port);
  ~Server() { Stop(); }
  Server(const Server&) = delete;

  uint16_t port() const { return port_; }
  bool isRunning() const { return listener_ >= 0; }
  /// Listens again on the same port; throws when it is taken.
  void Start();
  /// Stops as if the server had died; the users' state stays.
  void Stop();
  /// Drops the connections and goes on listening.
  void Cut() { sessions_.clear(); }

  /// The newest connection; throws when there is none.
  Session& session() const { return *At(sessions_, sessionCount() - 1); }
  int sessionCount() const { return Count(sessions_); }
  /// Null while that user is not connected here.
  Session* SessionOf(int userKey) const;
  /// Replaces the answer to that message.
  void On(MessageId id, Handler handler) { handlers_[id] = std::move(handler); }
  int ReceivedCount(MessageId id) const { return received_.contains(id) ? received_.at(id) : 0; }

  void Poll();
  /// Sends what waits on all connections, and reads nothing.
  void Flush();
  /// Adds the sockets on which data or a new connection can arrive.
  void AddHandles(std::vector<pollfd>& handles) const;
  void Handle(Session& session, MessageId id, PacketRead& in);

  Peers& peers;
  const SERVER_TYPE type;
  Faults faults;
  /// How the packets that it sends are encrypted.
  PACKET_ENCRYPT_TYPE cipher = PACKET_ENCRYPT_TYPE::pET_NONE;

 private:
  uint16_t port_;
  int listener_ = -1;
  std::vector<std::unique_ptr<Session>> sessions_;
  std::map<MessageId, Handler> handlers_;
  std::map<MessageId, int> received_;
};

}  // namespace StandIn
