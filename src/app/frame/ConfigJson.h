#pragma once

#include "app/frame/BuildConfig.h"

// The configuration files of the content-delivery server. Each `Parse` throws on a text that is not such a file.
namespace Brackwood::Service::Patch {

GAME_ENUM(E_CONFIG_JSON, int, WhiteListJson, MarketConfigJson, ServerConfigJson, AppConfigJson, ADTestConfigJson)

struct WhiteListJson {
  static WhiteListJson Parse(std::string_view json);

  /// The platform's player ids from "lstPID" and "maintenanceSkipPID". The game reads them, but doesn't use them.
  std::vector<std::string> lstPID;
};

struct MarketConfigJson {
  struct MarketConfig {
    /// Throws when a version is not dotted digits.
    bool RequiresUpdateOf(std::string_view version) const;

    std::string buildMarket, url;
    /// Versions up to this one have to be updated; empty if none has to.
    std::string mustUpdate, mustUpdateMessage;
  };

  static MarketConfigJson Parse(std::string_view json);
  /// The first entry for that app store.
  std::optional<MarketConfig> GetMarketConfig(BuildMarket market) const;

  std::vector<MarketConfig> market_config_list;
};

struct ServerConfigJson {
  struct ServerConfig {
    /// Throws when `serverPort` is not a port number.
    uint16_t port() const;

    std::string type, zone, serverAddress, serverPort, serverID, maintenanceMessage;
    /// Empty when the bundles lie under the content-delivery root.
    std::string patchRootURL;
    bool useLog = false, maintenance = false, inReview = false;
  };

  static ServerConfigJson Parse(std::string_view json);
  /// The last entry of the type.
  std::optional<ServerConfig> GetConfig(std::string_view serverType) const;

  std::string selected_config;
  std::vector<ServerConfig> config_list;
};

struct AppConfigJson {
  static AppConfigJson Parse(std::string_view json);

  bool notice = false, promotion = false, pvpSimulation = false, pvpAction = false, pvpFriendly = false,
       transferMarket = false, club = false;
  /// True if prices in won are shown with the surtax.
  bool KRWTax = false;
  bool activeAD = false;
};

/// What the last login has read. The other configuration files are of use only to the login, which keeps them itself.
inline std::optional<AppConfigJson> appConfig;

struct ADTestConfigJson {
  static ADTestConfigJson Parse(std::string_view json);

  bool isAdTest = false;
  std::vector<std::string> adTestIDs_AOS, adTestIDs_IOS;
};

}  // namespace Brackwood::Service::Patch
