#pragma once

#include "app/frame/BuildConfig.h"

/// What is fixed for this edition of the game (see `Config::ProjectType`), and where it gets its content from.
namespace AppConfig {

/// If true, the desktop downloads its assets as a phone does.
inline bool forcesPatchMode = false;
/// Scheme and host of the web services, which are not used while this is empty.
inline std::string serviceHost;

/// Sets the values in `Config`.
void Setting();
std::string dataPath();
bool isPatchMode();
/// The app store whose prices the shop shows.
BuildMarket goodsMarket();

/// Where the configuration and the bundles come from.
std::string contentRoot();
/// Takes the content from this URL instead of the built-in root, even outside patch mode; an empty URL restores the
/// built-in root. The URL's host also becomes the `serviceHost`.
void ChooseContentRoot(std::string url);
bool hasChosenContentRoot();

}  // namespace AppConfig
