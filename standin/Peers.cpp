#include "standin/Peers.h"

#include "engine/base/ClockLead.h"
#include "standin/club/War.h"
#include "standin/days/Days.h"
#include "standin/deeds/MissionNotices.h"
#include "standin/events/Ticker.h"
#include "standin/live/Matches.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"
#include "standin/pieces/PieceEvent.h"

namespace StandIn {

const char* const Peers::kCommands = R"(Commands, for the game server or after "club" or "live" for those servers:
  stop, start    die; come back on the same port
  cut [BYTES]    drop the connections, now or after so many more bytes
  delay MS       send everything late
  lag MS [MS]    delay both ways, each packet by up to so much more
  split BYTES    write so many bytes at a time
  join PACKETS   write so many packets at once
  repeat         send every message twice
  garbage        send random bytes in place of the next packet
  refuse, mute   turn connections down; answer nothing
  behave         end all of this
  event NAME N   run a growth event of N percent, such as EnchantRestore or all; 0 ends it
  monsters N     let monster cards be made for N more minutes; 0 ends it
  pieces N [PERCENT]  run the event of the piece trade for N more minutes, with so many more pieces; 0 ends it
  notice TEXT    show everybody a line in the ticker
  midnight [N]   let the next day begin in N seconds, or in ten
  war end        close the club war until its next season begins
  collection     the next new team begins with money, items and a collection for every screen)";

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
  // What one phone has told the other does not wait for the next turn.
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
  return faults.delay > 0 || faults.join > 0 || faults.split > 0 || faults.lag.milliseconds + faults.lag.jitter > 0;
}

void Peers::WaitForData() {
  // Timers and slow lines are due without any data. A turn in each millisecond costs a tenth of a core, so only a slow
  // line gets that.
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

bool Peers::Command(std::string_view line) {
  auto words = Words(line);
  std::string_view first = words.empty() ? "" : std::string_view(words[0]);
  Server& server = first == "club" ? club : first == "live" ? live : game;
  bool isNamed = &server != &game;
  Faults& faults = server.faults;
  std::optional<int> number = TryParseInt(AtOrEmpty(words, isNamed + 1));
  int amount = std::max(0, number.value_or(0));
  const std::map<std::string_view, std::function<void()>> commands{
      {"stop", [&] { server.Stop(); }},
      {"start", [&] { server.Start(); }},
      {"cut", [&] { number ? void(faults.cutAfter = amount) : server.Cut(); }},
      {"delay", [&] { faults.delay = amount / 1000.0; }},
      {"lag",
       [&] {
         faults.lag = {amount, std::max(0, TryParseInt(AtOrEmpty(words, isNamed + 2)).value_or(0))};
       }},
      {"split", [&] { faults.split = amount; }},
      {"join", [&] { faults.join = amount; }},
      {"repeat", [&] { faults.repeat = true; }},
      {"garbage", [&] { faults.garbage = true; }},
      {"refuse", [&] { faults.refuse = true; }},
      {"mute", [&] { faults.mute = true; }},
      {"behave", [&] { faults = {}; }},
      {"event", [&] { growthEvents.Set(At(words, 1), ParseInt(At(words, 2))); }},
      {"monsters", [&] { monsterEvent.Run(TimeSpan::FromMinutes(ParseInt(At(words, 1)))); }},
      {"pieces",
       [&] {
         auto time = TimeSpan::FromMinutes(ParseInt(At(words, 1)));
         int bonus = TryParseInt(AtOrEmpty(words, 2)).value_or(0);
         Transact(line, [&] { PieceEvent::Run(users, time, bonus); });
       }},
      {"notice", [&] { SendNotice(*this, std::string(line.substr(line.find(' ') + 1))); }},
      {"midnight",
       [&] {
         DateTime now = DateTime::UtcNow();
         LeadClock(now.date() + TimeSpan::FromDays(1) - now - TimeSpan::FromSeconds(number.value_or(10)));
       }},
      {"war",
       [&] {
         if (At(words, 1) != "end") throw GameError("the war can only end");
         Transact(line, [&] { EndWar(users); });
       }},
      {"collection", [&] { givesCollection = true; }},
  };
  auto command = commands.find(AtOrEmpty(words, isNamed));
  auto lock = Lock();
  return command != commands.end() && Guarded(line, command->second);
}

}  // namespace StandIn
