#pragma once

#include "app/frame/ConfigJson.h"
#include "shell/login/states/LoginState.h"
#include "ui/boxes/MessageTypes.h"

/// Reads the configuration, which names the game server and may demand an update.
class LoginStateCDNCheck : public LoginState {
 public:
  using LoginState::LoginState;

  // Each keeps its value, even when the scene ends, until a newer one has been read.
  static inline std::optional<Brackwood::Service::Patch::WhiteListJson> whiteList;
  static inline std::optional<Brackwood::Service::Patch::MarketConfigJson::MarketConfig> marketConfig;
  static inline std::optional<Brackwood::Service::Patch::ServerConfigJson::ServerConfig> serverConfig;
  static inline std::optional<Brackwood::Service::Patch::ADTestConfigJson> adTestConfig;

  /// Tells the user that this version is too old; OK leads to the store.
  static void DemandUpdate();

  void Enter() override;

 private:
  using Kind = Brackwood::Service::Patch::E_CONFIG_JSON;

  static void SetJson(Kind type, std::string_view json);
  Routine AsyncLoadConfig();
  Routine AsyncLoadJson(Kind type, std::string url);
  bool LoadBuiltIn(Kind type, std::string_view name);
  bool ConfigrationSetting();
  void Finish();

  bool loadComplete = false;
};
