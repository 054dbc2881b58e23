#include "standin/servers/Server.h"

#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>
#include <unistd.h>

#include "standin/Answer.h"
#include "standin/account/Gifts.h"

namespace StandIn {
namespace {

constexpr int kSocketFlags = SOCK_NONBLOCK | SOCK_CLOEXEC;

/// The result byte for a change that could not be saved. No answer uses it for anything else.
constexpr uint8_t kNotSaved = 255;

/// After these notices the client waits for a message: the next cards of a draft (in which the user picks cards), or
/// the answer to a season's round, which comes only when the statistics of the other games have arrived.
constexpr std::array<MessageId, 2> kAwaited{PROTOCOL_TYPE::N_CARD_SELECT, PROTOCOL_TYPE::N_SEASON_MATCHEND};

bool AwaitsAnswer(MessageId id) {
  // `N_SHOP_CHAIN_LIST` is named like a notice, but asks for a list of the shop.
  return id.name().starts_with("R_") || id == PROTOCOL_SYSTEM::NET_USER_RECONNECT ||
         id == PROTOCOL_TYPE::N_SHOP_CHAIN_LIST;
}

void SwitchOn(int handle, int level, int option) {
  int on = 1;
  setsockopt(handle, level, option, &on, sizeof on);
}

}  // namespace

Server::Server(Peers& peers, SERVER_TYPE type, uint16_t port) : peers(peers), type(type), port_(port) {
  for (const Answer* answer = Answer::first; answer; answer = answer->next) {
    if (answer->id.value > NetworkConstants::MAX_SYSTEM_PROTOCOL && ServerOf(answer->id) != type) continue;
    if (!handlers_.emplace(answer->id, answer->function).second) throw GameError("two answers to " + answer->id.name());
  }
  try {
    Start();
  } catch (const GameError&) {
    // The port may be in use, or still taken by a connection that was closed within the last minute. Then any free port
    // will do.
    port_ = 0;
    Start();
  }
}

void Server::Start() {
  if (isRunning()) return;
  listener_ = socket(AF_INET, SOCK_STREAM | kSocketFlags, 0);
  SwitchOn(listener_, SOL_SOCKET, SO_REUSEADDR);
  sockaddr_in address{.sin_family = AF_INET, .sin_port = htons(port_), .sin_addr = {htonl(INADDR_LOOPBACK)}};
  auto* generic = reinterpret_cast<sockaddr*>(&address);
  socklen_t size = sizeof address;
  if (bind(listener_, generic, size) || listen(listener_, 8) || getsockname(listener_, generic, &size)) {
    std::string reason = std::strerror(errno);
    Stop();
    throw GameError(Format("cannot listen on port {0} ({1})", port_, reason));
  }
  port_ = ntohs(address.sin_port);
}

void Server::Stop() {
  Cut();
  if (isRunning()) close(std::exchange(listener_, -1));
}

void Server::Poll() {
  if (!isRunning()) return;
  if (int handle = accept4(listener_, nullptr, nullptr, kSocketFlags); handle >= 0) {
    SwitchOn(handle, IPPROTO_TCP, TCP_NODELAY);
    sessions_.push_back(std::make_unique<Session>(*this, handle));
  }
  // Removes lost connections one at a time, because an answer may look for another user's connection.
  for (int at = 0; at < sessionCount();) {
    sessions_[at]->Poll() ? void(++at) : void(sessions_.erase(sessions_.begin() + at));
  }
}

void Server::Flush() {
  std::erase_if(sessions_, [](const auto& session) { return !session->Flush(); });
}

void Server::AddHandles(std::vector<pollfd>& handles) const {
  // While the server is stopped, `listener_` is -1, which the system ignores.
  handles.push_back({.fd = listener_, .events = POLLIN, .revents = 0});
  for (const auto& session : sessions_) handles.push_back({.fd = session->handle(), .events = POLLIN, .revents = 0});
}

Session* Server::SessionOf(int userKey) const {
  auto newest = std::find_if(sessions_.rbegin(), sessions_.rend(), [&](auto& it) { return it->userKey == userKey; });
  return newest == sessions_.rend() ? nullptr : newest->get();
}

void Server::Handle(Session& session, MessageId id, PacketRead& in) {
  ++received_[id];
  if (faults.mute) return;
  auto handler = handlers_.find(id);
  if (handler == handlers_.end())
    return Log::Warning("stand-in: {0} has no answer to {1}; write an ANSWER to it below standin/", type, id.name());
  Peers::Outcome outcome = peers.Transact(id.name(), [&] {
    handler->second(session, in);
    if (type == SERVER_TYPE::GSERVER) SendGifts(session);
  });
  if (outcome == Peers::Outcome::Failed) session.Close();
  if (outcome != Peers::Outcome::NotSaved) return;
  if (AwaitsAnswer(id)) return session.Reply(kNotSaved);
  // The message for which the client may wait won't come, so its connection is closed. In a live match it waits after
  // any notice.
  if (type == SERVER_TYPE::ASERVER || Contains(kAwaited, id)) session.Close();
}

}  // namespace StandIn
