/*
 * Picks a tool by its name from the command line, sets up the folders, the window and the
 * services, opens the tool and runs the window's loop.
 */
#include <iostream>

#include "app/frame/AppConfig.h"
#include "devtools/frame/Tool.h"
#include "engine/draw/Window.h"
#include "engine/services/Resources.h"
#include "platform/fakes/Fakes.h"
#include "shell/Shell.h"

namespace {

void ListTools(std::ostream& out) {
  out << "usage: ./play --tool NAME\n";
  for (const Tool* tool : Tool::All()) out << Format("  {0,-9}{1}\n", tool->name, tool->about);
}

}  // namespace

// devtools [--content URL] [NAME]
int main(int count, char** arguments) {
  std::span<char*> words(arguments + 1, arguments + count);
  if (words.size() >= 2 && words[0] == std::string_view("--content")) {
    AppConfig::ChooseContentRoot(words[1]);
    words = words.subspan(2);
  }
  const Tool* tool = words.size() == 1 ? Tool::Find(words[0]) : nullptr;
  if (!tool) {
    // No name at all counts as a request for help, with exit code 0. An unknown name or surplus
    // words send the same list to the error stream and return 2.
    ListTools(words.empty() ? std::cout : std::cerr);
    return words.empty() ? 0 : 2;
  }
  if (!Resources::CheckFolders() || !Window::Open(Format("Diamond Nine: {0}", tool->name))) return 1;
  Shell::Join();
  Fakes::Install();
  if (!tool->Open()) return 1;
  Window::Run();
}
