#include "app/frame/AppConfig.h"

#include "app/frame/Config.h"
#include "engine/services/Files.h"

namespace {

constexpr const char* kBuiltInContentRoot = "https://content.brackwood.example/qsl2";
std::string chosenContentRoot;

}  // namespace

void AppConfig::Setting() {
  Config::OnProjectType(Config::ProjectType::QSL);
  Config::OnDataPath(dataPath());
  Config::OnPatchMode(isPatchMode());
  Config::OnWithoutDH(true);
  Config::OnGameMaxInning(255);
}

std::string AppConfig::dataPath() { return Files::DataFolder(); }

bool AppConfig::isPatchMode() { return forcesPatchMode || Platform::Inst().isPhone(); }

BuildMarket AppConfig::goodsMarket() {
  return Platform::Inst().isPhone() ? BuildConfig::buildMarket() : BuildMarket::GooglePlay;
}

std::string AppConfig::contentRoot() { return hasChosenContentRoot() ? chosenContentRoot : kBuiltInContentRoot; }

void AppConfig::ChooseContentRoot(std::string url) {
  if (url.ends_with('/')) url.pop_back();
  AppConfig::serviceHost = url.substr(0, url.find('/', url.find("//") + 2));
  chosenContentRoot = std::move(url);
}

bool AppConfig::hasChosenContentRoot() { return !chosenContentRoot.empty(); }
