#include "app/frame/BuildConfig.h"

#include "app/frame/Config.h"
#include "engine/services/ProgramName.h"

const char kProgramName[] = "baseball";

BuildMarket BuildConfig::buildMarket() {
  if (Platform::Inst().isEditor()) return BuildMarket::None;
  return Platform::Inst().kind == PlatformKind::IPhone ? BuildMarket::AppStore : BuildMarket::GooglePlay;
}

std::string BuildConfig::VersionName() { return "1.0.0"; }

SystemLanguage BuildConfig::FindLanagage() {
  if (Config::isQSL()) return Platform::Inst().systemLanguage;
  return Config::isDHUZ() ? SystemLanguage::ChineseTraditional : SystemLanguage::Korean;
}
