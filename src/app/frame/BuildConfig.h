#pragma once

#include "engine/services/Platform.h"

GAME_ENUM(BuildMarket, int, AppStore = 1, GooglePlay = 2, OneStore = 3, None = 9, Max = 10)

/// What this build says of itself to the servers.
namespace BuildConfig {

BuildMarket buildMarket();
std::string VersionName();
/// The language that a new user starts with.
SystemLanguage FindLanagage();

}  // namespace BuildConfig
