#include "app/frame/AppConfig.h"

#include "app/frame/Config.h"
#include "engine/services/Files.h"

void AppConfig::Setting() {
  Config::OnProjectType(Config::ProjectType::QSL);
  Config::OnDataPath(dataPath());
  Config::OnPatchMode(isPatchMode());
  Config::OnWithoutDH(true);
  Config::OnGameMaxInning(255);
}

std::string AppConfig::dataPath() { return Files::DataFolder(); }

bool AppConfig::isPatchMode() { return Platform::Inst().isPhone(); }

BuildMarket AppConfig::goodsMarket() {
  return Platform::Inst().isPhone() ? BuildConfig::buildMarket() : BuildMarket::GooglePlay;
}
