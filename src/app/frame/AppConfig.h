#pragma once

#include "app/frame/BuildConfig.h"

/// The configuration of this edition.
namespace AppConfig {

/// Fills `Config`.
void Setting();
std::string dataPath();
bool isPatchMode();
/// The market whose prices the shop shows.
BuildMarket goodsMarket();

}  // namespace AppConfig
