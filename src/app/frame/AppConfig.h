#pragma once

#include "app/frame/BuildConfig.h"

/// The configuration of this edition.
namespace AppConfig {

/// Has the desktop download its assets as a phone does.
inline bool forcesPatchMode = false;
/// Scheme and host of the web services, which are not used while this is empty.
inline std::string serviceHost;

/// Sets the values in `Config`.
void Setting();
std::string dataPath();
bool isPatchMode();
/// The market whose prices the shop shows.
BuildMarket goodsMarket();

/// Where the configuration and the bundles come from.
std::string contentRoot();
/// Replaces the built-in root, even outside patch mode; an empty URL restores it. The URL's host also becomes the
/// `serviceHost`.
void ChooseContentRoot(std::string url);
bool hasChosenContentRoot();

}  // namespace AppConfig
