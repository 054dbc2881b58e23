#pragma once

#include <mutex>
#include <random>
#include <thread>

#include "engine/base/Date.h"
#include "standin/Users.h"
#include "standin/crafting/MonsterEvent.h"
#include "standin/growth/GrowthEvents.h"
#include "standin/servers/Server.h"

namespace StandIn {

class Matches;

/// Every server that the client talks to, and the users whom they serve.
class Peers {
 public:
  static constexpr const char* kHost = "127.0.0.1";

  struct Setup {
    std::string file = Database::kInMemory;
    /// 0 means any free port, and so does a port that is in use.
    uint16_t gamePort = 0, clubPort = 0, livePort = 0;
  };
  NESTED_ENUM(Outcome, int, Done, Failed, NotSaved)

  Peers() : Peers(Setup{}) {}
  explicit Peers(const Setup& setup);
  ~Peers();

  /// Lets every server and timer do what is due; it never waits.
  void Poll();
  /// Polls on a thread of its own from now on; other threads then have to hold `Lock` while they touch anything here.
  void RunOnThread();
  [[nodiscard]] std::unique_lock<std::mutex> Lock() { return std::unique_lock(mutex_); }

  /// Runs `work` as a whole or not at all: its messages are sent only once its changes are saved in the file.
  Outcome Transact(std::string_view what, const std::function<void()>& work);
  /// Runs `send` at the end of the transaction that is under way, or at once if there is none.
  void WhenCommitted(std::function<void()> send);
  /// Runs `work` as a transaction after that delay, measured by `now`. It is forgotten when the program ends.
  void After(TimeSpan delay, std::function<void()> work) { timers_.emplace(now() + delay, work); }

  /// Carries out one line of `kCommands`; false when it is none of them.
  bool Command(std::string_view line);
  static const char* const kCommands;

  /// Gives a new number for a connection, a ticket or a match; it is never 0.
  int NewToken() { return ++lastToken_; }
  /// Rolls a number from 0 to below `count`.
  int Roll(int count);

  Matches& matches() const { return *matches_; }

  /// Called after each completed transaction, with the first user's account as it was before.
  std::function<void(std::string_view what, const Account& before)> onTransaction;
  /// The clock for timers, time limits and lag. A test may replace it by one that only the test moves.
  std::function<DateTime()> now = DateTime::SteadyNow;
  Users users;
  /// The user who logs in first.
  User& user = users.Edit(Users::kFirstKey);
  Server game, club, live;
  /// Gives the same rolls every time, unless it is seeded.
  std::mt19937 dice;
  /// The results of the next rolls, in place of the dice; one that is too high counts as the highest.
  std::deque<int> nextRolls;
  GrowthEvents growthEvents;
  MonsterEvent monsterEvent;
  /// True if the next new team begins with a large collection (`User::CreateTeam`).
  bool givesCollection = false;

 private:
  void RunDueTimers();
  void WaitForData();

  int lastToken_ = 1000;
  std::optional<std::vector<std::function<void()>>> outbox_;
  std::multimap<DateTime, std::function<void()>> timers_;
  std::unique_ptr<Matches> matches_;
  std::mutex mutex_;
  // Declared last, so that the thread ends before the members that it uses are destroyed.
  std::jthread thread_;
};

}  // namespace StandIn
