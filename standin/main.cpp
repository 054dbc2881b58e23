#include <unistd.h>

#include <csignal>
#include <iostream>

#include "app/tables/TableManager.h"
#include "app/tables/TableRegister.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"
#include "standin/Peers.h"
#include "standin/modes/Week.h"
#include "standin/servers/ContentServer.h"
#include "standin/shop/Announcements.h"

namespace {

constexpr const char* kUsage =
    "usage: standin [--game-port N] [--club-port N] [--live-port N] [--content-port N] [--do COMMAND]... | --where";

struct Options {
  StandIn::Peers::Setup peers{.file = Files::Combine(Files::DataFolder(), "standin.sqlite")};
  uint16_t contentPort = 0;
  std::vector<std::string> commands;
};

/// Returns nothing if the arguments are not as `kUsage` says.
std::optional<Options> ReadOptions(std::span<char*> arguments) {
  Options options;
  // The map points into `options`, so a number that is read goes straight into its field.
  const Map<std::string_view, uint16_t*> ports{{"--game-port", &options.peers.gamePort},
                                               {"--club-port", &options.peers.clubPort},
                                               {"--live-port", &options.peers.livePort},
                                               {"--content-port", &options.contentPort}};
  // Each option is a pair of name and value, hence the step of two. A name at the end without its
  // value makes the whole line invalid.
  for (size_t i = 1; i < arguments.size(); i += 2) {
    std::string_view option = arguments[i];
    if (i + 1 == arguments.size()) return std::nullopt;
    if (option == "--do") {
      options.commands.push_back(arguments[i + 1]);
    } else if (uint16_t* const* port = ports.Find(option)) {
      int number = ParseInt(arguments[i + 1]);
      // Checked before the cast, which would turn 70000 into 4464. As this throws instead of
      // returning nothing, Run() prints no usage for it.
      if (!std::in_range<uint16_t>(number)) throw GameError("no such port");
      **port = uint16_t(number);
    } else {
      return std::nullopt;
    }
  }
  return options;
}

void PrintCommands() { std::cerr << StandIn::Peers::kCommands << '\n' << StandIn::ContentServer::kCommands << '\n'; }

/// Null if the stand-in can't start. The reason is then printed, and the file of its users is unchanged.
std::unique_ptr<StandIn::Peers> Open(const StandIn::Peers::Setup& setup) {
  try {
    return std::make_unique<StandIn::Peers>(setup);
  } catch (const std::exception& error) {
    std::cerr << "The stand-in cannot start on " << setup.file << " (" << error.what()
              << "); ./play --fresh starts from nothing, and ./play --as NAME joins one that runs.\n";
    return nullptr;
  }
}

int Run(std::span<char*> arguments) {
  // Must come before ReadOptions(), which would refuse `--where` as a name without a value.
  if (arguments.size() == 2 && arguments[1] == std::string_view("--where")) {
    std::cout << Files::DataFolder() << '\n';
    return 0;
  }
  std::optional<Options> options = ReadOptions(arguments);
  if (!options) {
    std::cerr << kUsage << '\n';
    PrintCommands();
    return 2;
  }

  if (!Resources::CheckFolders()) return 1;
  // The stand-in takes its prices from the client's tables.
  TableRegister::RegisterAll();
  if (!TableManager::Inst().Initialize()) throw GameError("the tables did not load");

  auto opened = Open(options->peers);
  if (!opened) return 1;
  StandIn::Peers& peers = *opened;
  peers.dice.seed(std::random_device()());
  // The event for monster cards ends at a fixed time, so that a restart does not prolong it.
  constexpr int kEventDays = 14;
  // On day 30, 30 / 14 + 1 is 3, so the event ends on day 42. A start on day 42 itself gives day
  // 56.
  TimeSpan end = TimeSpan::FromDays((StandIn::DayNo() / kEventDays + 1) * kEventDays);
  peers.monsterEvent.Run(end - StandIn::SinceFirstWeek());
  StandIn::isAnnouncing = true;
  StandIn::ContentServer content(options->contentPort, peers);
  auto obey = [&](const std::string& line) {
    if (!peers.Command(line) && !content.Command(line)) PrintCommands();
  };
  std::ranges::for_each(options->commands, obey);
  std::cout << "game " << peers.game.port() << "\nclub " << peers.club.port() << "\ncontent " << content.root()
            << std::endl;
  peers.RunOnThread();

  // While the program runs in the background, reading from the terminal would stop it.
  std::signal(SIGTTIN, SIG_IGN);
  for (std::string line; std::getline(std::cin, line);) obey(line);
  // The end of the input must not end the program, as returning would destroy the peers and the
  // content server. pause() returns after a handled signal, hence the loop.
  for (;;) pause();
}

}  // namespace

int main(int count, char** arguments) {
  // Stays 1 if an exception leaves Run() before it returns a status.
  int status = 1;
  Guarded("stand-in", [&] { status = Run({arguments, arguments + count}); });
  return status;
}
