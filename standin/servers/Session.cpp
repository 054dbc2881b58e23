#include "standin/servers/Session.h"

#include <sys/socket.h>
#include <unistd.h>

#include <climits>
#include <random>

#include "engine/services/Files.h"
#include "net/PacketRead.h"
#include "standin/Peers.h"

namespace StandIn {
namespace {

constexpr double kLongestJoinSeconds = 0.25;

/// Saves a message as `tools/fuzz/Parsers.cpp` reads it, in one file for each id and length.
void Keep(std::string_view folder, MessageId id, std::span<const uint8_t> body) {
  PacketWriter message;
  message.Write(id.value, uint16_t(body.size())).WriteBytes(body);
  const std::vector<uint8_t>& bytes = message.body();
  Files::Write(Format("{0}/{1}/{2}", folder, id.name(), body.size()), std::string(bytes.begin(), bytes.end()));
}

bool WouldBlock() { return errno == EAGAIN || errno == EINTR; }

}  // namespace

Session::~Session() { close(handle_); }

Peers& Session::peers() const { return server.peers; }

User& Session::user() const { return peers().users.Edit(userKey); }

int Session::IssueTicket() {
  user().formerTicket = {};
  user().ticket = {gameToken, peers().NewToken()};
  return user().ticket.tokenKey;
}

bool Session::Poll() {
  bool isOpen = Read();
  for (; !arriving_.empty() && arriving_.front().first <= peers().now(); arriving_.pop_front()) {
    std::ranges::copy(arriving_.front().second, std::back_inserter(framer.RecvStream));
  }
  // One by one, because the first message, the connect message, contains the key that decrypts the others.
  auto handleAll = [this] {
    while (auto message = framer.PacketDecrpt()) Handle(std::move(*message));
  };
  return Guarded("stand-in", handleAll) && isOpen && Flush();
}

DateTime Session::AfterLag() {
  const Faults::Lag& lag = server.faults.lag;
  if (lag.userKey != 0 && lag.userKey != userKey) return peers().now();
  DateTime due = peers().now() + TimeSpan::FromSeconds((lag.milliseconds + jitter_() % (lag.jitter + 1)) / 1000.0);
  if (lag.stall == 0) return due;
  int64_t stall = TimeSpan::FromMilliseconds(lag.stall).ticks;
  int64_t sinceOpen = (due - DateTime::FromTicks(0)).ticks % stall;
  return due + TimeSpan{(stall - sinceOpen) % stall};
}

bool Session::Flush() {
  ReleaseDuePackets();
  return Write() && !(isClosing_ && held_.empty() && unsent_.empty());
}

bool Session::Read() {
  std::array<uint8_t, 65536> bytes;
  ssize_t count = recv(handle_, bytes.data(), bytes.size(), 0);
  if (count <= 0) return count < 0 && WouldBlock();
  arriving_.emplace_back(AfterLag(), std::vector(bytes.begin(), bytes.begin() + count));
  return true;
}

void Session::Handle(PacketFramer::Message message) {
  if (isClosing_) return;
  if (gameToken == 0 && message.id != PROTOCOL_SYSTEM::NET_CONNECT) {
    if (server.faults.mute) return;
    throw GameError(Format("{0} came before the connect message", message.id.name()));
  }
  request_ = message.id;
  PacketRead in(std::move(message.body));
  server.Handle(*this, message.id, in);
}

void Session::SendBody(MessageId id, std::span<const uint8_t> body) {
  peers().WhenCommitted([this, id, body = std::vector(body.begin(), body.end())] {
    Queue(id, body);
    if (server.faults.repeat && id.value > NetworkConstants::MAX_SYSTEM_PROTOCOL) Queue(id, body);
  });
}

void Session::Queue(MessageId id, std::span<const uint8_t> body) {
  static const char* const kept = std::getenv("MESSAGES");
  if (kept) Keep(kept, id, body);
  using enum Faults::Mishap::Kind;
  auto& mishap = server.faults.mishap;
  bool mayHit = mishap && !isSilent_ && id.value > NetworkConstants::MAX_SYSTEM_PROTOCOL &&
                (mishap->message.value == 0 || mishap->message == id);
  if (mayHit && mishap->messagesBefore-- == 0) {
    Faults::Mishap::Kind kind = std::exchange(mishap, std::nullopt)->kind;
    if (kind == HalfBody) body = body.first(body.size() / 2);
    if (kind == Loss) return;
    if (kind == Cut) Close();
    isSilent_ = kind != HalfBody;
  }
  if (isSilent_ || server.faults.mute) return;

  std::vector<uint8_t> packet;
  framer.PacketEncrpt(id, server.cipher, body, packet);
  if (std::exchange(server.faults.garbage, false)) {
    // Longer than any packet, so that the client can't take it for the beginning of one.
    packet.resize(0x10000);
    std::ranges::generate(packet, std::minstd_rand(peers().NewToken()));
  }
  held_.push_back({Clock::now(), std::move(packet), AfterLag()});
}

void Session::ReleaseDuePackets() {
  auto now = Clock::now();
  auto overdue = [&] {
    return std::chrono::duration<double>(now - held_.front().queued).count() - server.faults.delay;
  };
  if (held_.empty() || (Count(held_) < server.faults.join && overdue() < kLongestJoinSeconds)) return;
  for (; !held_.empty() && overdue() >= 0 && held_.front().afterLag <= peers().now(); held_.pop_front()) {
    unsent_.insert(unsent_.end(), held_.front().bytes.begin(), held_.front().bytes.end());
  }
}

bool Session::Write() {
  if (unsent_.empty()) return true;
  Faults& faults = server.faults;
  int wanted = std::min({Count(unsent_), faults.split > 0 ? faults.split : INT_MAX, faults.cutAfter.value_or(INT_MAX)});
  ssize_t count = send(handle_, unsent_.data(), wanted, MSG_NOSIGNAL);
  if (count < 0) return WouldBlock();
  unsent_.erase(unsent_.begin(), unsent_.begin() + count);
  if (!faults.cutAfter || (*faults.cutAfter -= count) > 0) return true;
  faults.cutAfter.reset();
  return false;
}

}  // namespace StandIn
