#include "standin/Peers.h"

namespace StandIn {

const char* const Peers::kCommands = R"(Commands, for the game server or after "club" for the club server:
  stop, start    die; come back on the same port
  cut [BYTES]    drop the connections, now or after so many more bytes
  delay MS       send everything late
  split BYTES    write so many bytes at a time
  join PACKETS   write so many packets at once
  repeat         send every message twice
  garbage        send random bytes in place of the next packet
  refuse, mute   turn connections down; answer nothing
  behave         end all of this)";

Peers::Peers(uint16_t gamePort, uint16_t clubPort)
    : game(*this, SERVER_TYPE::GSERVER, gamePort), club(*this, SERVER_TYPE::CSERVER, clubPort) {}

void Peers::Poll() {
  auto lock = Lock();
  game.Poll();
  club.Poll();
}

void Peers::RunOnThread() {
  thread_ = std::jthread([this](std::stop_token stop) {
    for (; !stop.stop_requested(); std::this_thread::sleep_for(std::chrono::milliseconds(1))) Poll();
  });
}

bool Peers::Command(std::string_view line) {
  auto words = Words(line);
  bool isClub = AtOrEmpty(words, 0) == "club";
  Server& server = isClub ? club : game;
  Faults& faults = server.faults;
  std::optional<int> number = TryParseInt(AtOrEmpty(words, isClub + 1));
  int amount = std::max(0, number.value_or(0));
  const std::map<std::string_view, std::function<void()>> commands{
      {"stop", [&] { server.Stop(); }},
      {"start", [&] { server.Start(); }},
      {"cut", [&] { number ? void(faults.cutAfter = amount) : server.Cut(); }},
      {"delay", [&] { faults.delay = amount / 1000.0; }},
      {"split", [&] { faults.split = amount; }},
      {"join", [&] { faults.join = amount; }},
      {"repeat", [&] { faults.repeat = true; }},
      {"garbage", [&] { faults.garbage = true; }},
      {"refuse", [&] { faults.refuse = true; }},
      {"mute", [&] { faults.mute = true; }},
      {"behave", [&] { faults = {}; }},
  };
  auto command = commands.find(AtOrEmpty(words, isClub));
  auto lock = Lock();
  return command != commands.end() && Guarded(line, command->second);
}

}  // namespace StandIn
