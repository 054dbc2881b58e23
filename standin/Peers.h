#pragma once

#include <mutex>
#include <thread>

#include "standin/Payments.h"
#include "standin/Server.h"

namespace StandIn {

/// The servers that the client needs on a bench, around one user.
class Peers {
 public:
  static constexpr const char* kHost = "127.0.0.1";

  /// Port 0 takes a free one.
  explicit Peers(uint16_t gamePort = 0, uint16_t clubPort = 0);

  /// One turn of every server; it never waits.
  void Poll();
  /// Polls on a thread of its own from now on; other threads then hold `Lock` while they touch anything here.
  void RunOnThread();
  [[nodiscard]] std::unique_lock<std::mutex> Lock() { return std::unique_lock(mutex_); }

  /// Carries out one line of `kCommands`; false when it is none of them.
  bool Command(std::string_view line);
  static const char* const kCommands;

  /// Never 0, and never the same twice.
  int NewToken() { return ++lastToken_; }

  User user;
  Payments payments;
  Server game, club;

 private:
  int lastToken_ = 1000;
  std::mutex mutex_;
  // Last, so that it has ended before the rest goes.
  std::jthread thread_;
};

}  // namespace StandIn
