#include <iostream>

#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "engine/draw/Window.h"
#include "engine/services/Resources.h"
#include "platform/bench/Bench.h"
#include "shell/Shell.h"

namespace {

constexpr const char* kUsage = R"(usage: baseball [--content URL] [--patch] [--verbose]
  --content URL  the content-delivery root, whose configuration names the game server
  --patch        download the assets as a phone does
  --verbose      log every step, not only warnings and errors
)";

bool ReadArguments(std::span<char*> arguments) {
  for (size_t i = 1; i < arguments.size(); ++i) {
    std::string_view option = arguments[i];
    if (option == "--patch") {
      AppConfig::forcesPatchMode = true;
    } else if (option == "--verbose") {
      Log::SetLevel(Log::Level::Info);
    } else if (option == "--content" && i + 1 < arguments.size()) {
      AppConfig::ChooseContentRoot(arguments[++i]);
    } else {
      return false;
    }
  }
  return true;
}

}  // namespace

int main(int count, char** arguments) {
  if (!ReadArguments({arguments, arguments + count})) {
    bool isAsked = arguments[1] == std::string_view("--help");
    (isAsked ? std::cout : std::cerr) << kUsage;
    return isAsked ? 0 : 2;
  }
  if (!Resources::CheckFolders() || !Window::Open("Diamond Nine")) return 1;
  Shell::Join();
  Bench::Install();
  AppScene::Load(SceneType::LogoScene, true);
  Window::Run();
}
