/*
 * Starts the game from the command line. The options are applied while they are read, before the
 * window opens, so the later steps find their settings in place. Then the shell and the fakes are
 * set up, the first scene is loaded, which is either the logos or a match, and the window runs
 * until it returns.
 */
#include <iostream>

#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "app/frame/GameSetting.h"
#include "engine/draw/Window.h"
#include "engine/services/Resources.h"
#include "modes/play/GameLoadScene.h"
#include "platform/fakes/Fakes.h"
#include "shell/AppData.h"
#include "shell/AppMaster.h"
#include "shell/Shell.h"

namespace {

constexpr const char* kUsage = R"(usage: baseball [--content URL] [--match HOW] [--patch] [--verbose]
  --content URL  the content-delivery root, whose configuration names the game server
  --match HOW    start with a match between two clubs, to "play", to "view" or to follow as a "relay"
  --patch        download the assets as a phone does
  --verbose      log every step, not only warnings and errors
)";

bool startsWithMatch = false;

// An unknown word gives `Max`, which stands for no mode here: the function then returns false, and
// the program ends with the usage text.
bool ChooseMatch(std::string_view how) {
  using enum Match::PlayModuleType;
  GameLoadScene::testModule = how == "play" ? Single : how == "view" ? SingleView : how == "relay" ? SingleAI : Max;
  return startsWithMatch = GameLoadScene::testModule != Max;
}

/// Starts a match at once, without the logos and the login; false when a table that the game needs is missing.
bool StartMatch() {
  AppMaster::Initialize();
  GameSetting::LoadSetting();
  if (!AppData::Initialize()) return false;
  AppScene::ForceLoad(SceneType::GamePlayScene);
  return true;
}

bool ReadArguments(std::span<char*> arguments) {
  for (size_t i = 1; i < arguments.size(); ++i) {
    std::string_view option = arguments[i];
    if (option == "--patch") {
      AppConfig::forcesPatchMode = true;
    } else if (option == "--verbose") {
      Log::SetLevel(Log::Level::Info);
    } else if (option == "--content" && i + 1 < arguments.size()) {
      // `++i` takes the value too, so that the loop does not read it as an option. Without a value
      // the option falls through to the last branch and is refused.
      AppConfig::ChooseContentRoot(arguments[++i]);
    } else if (option == "--match" && i + 1 < arguments.size()) {
      if (!ChooseMatch(arguments[++i])) return false;
    } else {
      return false;
    }
  }
  return true;
}

}  // namespace

int main(int count, char** arguments) {
  if (!ReadArguments({arguments, arguments + count})) {
    // Reading fails only on an argument, so `arguments[1]` exists here. Only the first one is
    // compared: `--verbose --help` counts as an error and returns 2.
    bool isAsked = arguments[1] == std::string_view("--help");
    (isAsked ? std::cout : std::cerr) << kUsage;
    return isAsked ? 0 : 2;
  }
  if (!Resources::CheckFolders() || !Window::Open("Diamond Nine")) return 1;
  Shell::Join();
  Fakes::Install();
  // Exactly one of these two lines loads the first scene.
  if (!startsWithMatch) AppScene::ForceLoad(SceneType::LogoScene);
  if (startsWithMatch && !StartMatch()) return 1;
  Window::Run();
}
