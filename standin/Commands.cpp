// What a person types at the stand-in's console.

#include "engine/base/ClockLead.h"
#include "standin/Peers.h"
#include "standin/club/War.h"
#include "standin/events/Ticker.h"
#include "standin/pieces/PieceEvent.h"

namespace StandIn {
namespace {

using Commands = std::map<std::string_view, std::function<void()>>;

/// `values` are the words that were typed after the command's name.
Commands FaultCommands(Server& server, std::span<const std::string_view> values) {
  Faults& faults = server.faults;
  auto amountAt = [values](int place) { return std::max(0, TryParseInt(AtOrEmpty(values, place)).value_or(0)); };
  return {
      {"stop", [&server] { server.Stop(); }},
      {"start", [&server] { server.Start(); }},
      {"cut", [=, &server,
               &faults] { TryParseInt(AtOrEmpty(values, 0)) ? void(faults.cutAfter = amountAt(0)) : server.Cut(); }},
      {"delay", [=, &faults] { faults.delay = amountAt(0) / 1000.0; }},
      {"lag", [=, &faults] { faults.lag = {amountAt(0), amountAt(1), amountAt(2)}; }},
      {"split", [=, &faults] { faults.split = amountAt(0); }},
      {"join", [=, &faults] { faults.join = amountAt(0); }},
      {"repeat", [&faults] { faults.repeat = true; }},
      {"garbage", [&faults] { faults.garbage = true; }},
      {"refuse", [&faults] { faults.refuse = true; }},
      {"mute", [&faults] { faults.mute = true; }},
      {"behave", [&faults] { faults = {}; }}};
}

void BeginNextDay(int seconds) {
  DateTime now = DateTime::UtcNow();
  LeadClock(now.date() + TimeSpan::FromDays(1) - now - TimeSpan::FromSeconds(seconds));
}

Commands EventCommands(Peers& peers, std::string_view line, std::span<const std::string_view> values) {
  auto minutes = [values] { return TimeSpan::FromMinutes(ParseInt(At(values, 0))); };
  auto numberAt = [values](int place, int usual) { return TryParseInt(AtOrEmpty(values, place)).value_or(usual); };
  return {{"event", [=, &peers] { peers.growthEvents.Set(At(values, 0), ParseInt(At(values, 1))); }},
          {"monsters", [=, &peers] { peers.monsterEvent.Run(minutes()); }},
          {"pieces",
           [=, &peers] { peers.Transact(line, [&] { PieceEvent::Run(peers.users, minutes(), numberAt(1, 0)); }); }},
          {"notice", [=, &peers] { SendNotice(peers, std::string(line.substr(line.find(' ') + 1))); }},
          {"midnight", [=] { BeginNextDay(numberAt(0, 10)); }},
          {"war",
           [=, &peers] {
             if (At(values, 0) != "end") throw GameError("the war can only end");
             peers.Transact(line, [&] { EndWar(peers.users); });
           }},
          {"collection", [&peers] { peers.givesCollection = true; }}};
}

}  // namespace

const char* const Peers::kCommands =
    R"(Faults of the game server. Put "club" or "live" in front for the faults of that server:
  stop, start    shut it down; start it again on the same port
  cut [BYTES]    drop the connections, now or after that many more bytes
  delay MS       send everything that much later
  lag MS [MORE [GAP]]  delay both ways by MS and up to MORE on top; let packets through only every GAP milliseconds
  split BYTES    write that many bytes at a time
  join PACKETS   write that many packets at once
  repeat         send every message twice
  garbage        send random bytes instead of the next packet
  refuse, mute   turn connections down; send nothing
  behave         end all these faults
What happens in the game:
  event NAME N   run an event worth N percent, such as EnchantRestore, MarketFee or all; 0 ends it
  monsters N     let monster cards be made for N more minutes; 0 ends it
  pieces N [PERCENT]  trade cards for that many percent more player pieces, for N more minutes; 0 ends it
  notice TEXT    show everybody a line in the ticker
  midnight [N]   begin the next day in N seconds, 10 by default
  war end        close the club war until its next season begins
  collection     give the next new team money, items and cards to try every screen with)";

bool Peers::Command(std::string_view line) {
  std::vector<std::string_view> words = Words(line);
  std::string_view first = AtOrEmpty(words, 0);
  Server& server = first == "club" ? club : first == "live" ? live : game;
  if (&server != &game) words.erase(words.begin());
  if (words.empty()) return false;
  auto values = std::span<const std::string_view>(words).subspan(1);
  Commands commands = FaultCommands(server, values);
  commands.merge(EventCommands(*this, line, values));
  auto command = commands.find(words[0]);
  auto lock = Lock();
  return command != commands.end() && Guarded(line, command->second);
}

}  // namespace StandIn
