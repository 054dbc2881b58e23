#include "standin/Peers.h"

#include "standin/days/Days.h"
#include "standin/deeds/MissionNotices.h"
#include "standin/events/Ticker.h"
#include "standin/live/Matches.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"

namespace StandIn {

Peers::Peers(const Setup& setup)
    : users(setup.file),
      game(*this, SERVER_TYPE::GSERVER, setup.gamePort),
      club(*this, SERVER_TYPE::CSERVER, setup.clubPort),
      live(*this, SERVER_TYPE::ASERVER, setup.livePort),
      matches_(std::make_unique<Matches>(*this)) {
  for (const auto& [key, known] : users.all()) lastToken_ = std::max(lastToken_, known.ticket.tokenKey);
  WatchMidnight(*this, DayNo());
  SpreadNews(*this);
}

int Peers::Roll(int count) {
  if (count < 1) throw GameError("There is nothing to draw from");
  if (nextRolls.empty()) return static_cast<int>(dice() % count);
  int roll = std::min(nextRolls.front(), count - 1);
  nextRolls.pop_front();
  return roll;
}

Peers::~Peers() = default;

void Peers::Poll() {
  auto lock = Lock();
  for (Server* server : {&game, &club, &live}) server->Poll();
  matches_->Poll();
  RunDueTimers();
  // In a match between two users, what one phone has sent is passed on to the other at once, not only in the next call.
  live.Flush();
}

void Peers::RunDueTimers() {
  while (!timers_.empty() && timers_.begin()->first <= now())
    Transact("a timer", timers_.extract(timers_.begin()).mapped());
}

Peers::Outcome Peers::Transact(std::string_view what, const std::function<void()>& work) {
  std::string place = Format("stand-in: {0}", what);
  outbox_.emplace();
  std::optional<Account> before;
  if (onTransaction) before = user;
  auto workAndAnnounce = [&] {
    work();
    AnnounceMails(*this);
    MissionNotices::SendAll(*this);
  };
  Outcome outcome = !Guarded(place, workAndAnnounce)           ? Outcome::Failed
                    : !Guarded(place, [&] { users.Commit(); }) ? Outcome::NotSaved
                                                               : Outcome::Done;
  auto sends = *std::exchange(outbox_, std::nullopt);
  if (outcome != Outcome::Done) {
    users.RollBack();
    return outcome;
  }
  if (before) onTransaction(what, *before);
  for (const auto& send : sends) Guarded(place, send);
  return outcome;
}

void Peers::WhenCommitted(std::function<void()> send) { outbox_ ? outbox_->push_back(std::move(send)) : send(); }

static bool IsSlow(const Faults& faults) {
  const Faults::Lag& lag = faults.lag;
  return faults.delay > 0 || faults.join > 0 || faults.split > 0 || lag.milliseconds + lag.jitter + lag.stall > 0;
}

void Peers::WaitForData() {
  // Timers and slow connections need a call of `Poll` even if no data arrives. A call in each millisecond costs a tenth
  // of a core, so only slow connections get that.
  constexpr int kForTimers = 10, kForSlowLine = 1;
  int milliseconds = kForTimers;
  std::vector<pollfd> handles;
  {
    auto lock = Lock();
    for (const Server* server : {&game, &club, &live}) {
      server->AddHandles(handles);
      if (IsSlow(server->faults)) milliseconds = kForSlowLine;
    }
  }
  poll(handles.data(), handles.size(), milliseconds);
}

void Peers::RunOnThread() {
  thread_ = std::jthread([this](std::stop_token stop) {
    for (; !stop.stop_requested(); WaitForData()) Poll();
  });
}

}  // namespace StandIn
