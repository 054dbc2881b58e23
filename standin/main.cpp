#include <unistd.h>

#include <csignal>
#include <iostream>

#include "app/tables/TableManager.h"
#include "app/tables/TableRegister.h"
#include "engine/services/Resources.h"
#include "standin/ContentServer.h"
#include "standin/Peers.h"

namespace {

constexpr const char* kUsage = "usage: standin [--game-port N] [--club-port N] [--content-port N] [--do COMMAND]...";

int Run(std::span<char*> arguments) {
  Map<std::string, int> ports{{"--game-port", 0}, {"--club-port", 0}, {"--content-port", 0}};
  std::vector<std::string> commands;
  for (size_t i = 1; i < arguments.size(); i += 2) {
    std::string option = arguments[i];
    if (i + 1 == arguments.size() || (option != "--do" && !ports.Contains(option))) {
      std::cerr << kUsage << '\n' << StandIn::Peers::kCommands << '\n' << StandIn::ContentServer::kCommands << '\n';
      return 2;
    }
    if (option == "--do") {
      commands.push_back(arguments[i + 1]);
    } else if (!std::in_range<uint16_t>(ports[option] = ParseInt(arguments[i + 1]))) {
      throw GameError("no such port");
    }
  }

  if (!Resources::CheckFolders()) return 1;
  // Prices come from the same tables as the client's.
  TableRegister::RegisterAll();
  if (!TableManager::Inst().Initialize()) throw GameError("the tables did not load");

  StandIn::Peers peers(ports["--game-port"], ports["--club-port"]);
  StandIn::ContentServer content(ports["--content-port"], peers);
  auto obey = [&](const std::string& line) {
    if (peers.Command(line) || content.Command(line)) return;
    std::cerr << StandIn::Peers::kCommands << '\n' << StandIn::ContentServer::kCommands << '\n';
  };
  std::ranges::for_each(commands, obey);
  std::cout << "game " << peers.game.port() << "\nclub " << peers.club.port() << "\ncontent " << content.root()
            << std::endl;
  peers.RunOnThread();

  // In the background of a terminal, reading would stop the whole program.
  std::signal(SIGTTIN, SIG_IGN);
  for (std::string line; std::getline(std::cin, line);) obey(line);
  for (;;) pause();
}

}  // namespace

int main(int count, char** arguments) {
  int status = 1;
  Guarded("stand-in", [&] { status = Run({arguments, arguments + count}); });
  return status;
}
