#include <iostream>

#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "engine/draw/Window.h"
#include "platform/bench/Bench.h"

namespace {

constexpr const char* kUsage = R"(usage: baseball [--content URL] [--patch]
  --content URL  the content-delivery root, whose configuration names the game server
  --patch        download the assets as a phone does
)";

bool ReadArguments(std::span<char*> arguments) {
  for (size_t i = 1; i < arguments.size(); ++i) {
    std::string_view option = arguments[i];
    if (option == "--patch") {
      AppConfig::forcesPatchMode = true;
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
    std::cerr << kUsage;
    return 2;
  }
  if (!Window::Open("Baseball")) return 1;
  Bench::Install();
  AppScene::Load(SceneType::LogoScene, true);
  Window::Run();
}
