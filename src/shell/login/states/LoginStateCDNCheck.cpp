/*
 * Fetches the configuration, keeps it in static members that later states and the URL functions
 * read, and decides where the login goes next. `Enter` takes one of two paths: downloads run one
 * after another in a coroutine, while the built-in files are read at once. Both parse through
 * `SetJson` and end in `Finish`, which fails, stays in this state behind an update message, or
 * moves on.
 */
#include "shell/login/states/LoginStateCDNCheck.h"

#include "app/frame/AppConfig.h"
#include "app/frame/Config.h"
#include "engine/services/Http.h"
#include "engine/services/Resources.h"
#include "net/NetworkManager.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppMaster.h"
#include "shell/login/LoginScene.h"
#include "shell/login/patch/URL.h"
#include "ui/boxes/MessageBoxUI.h"

using namespace Brackwood::Service::Patch;

void LoginStateCDNCheck::DemandUpdate() {
  auto market = marketConfig.value_or(MarketConfigJson::MarketConfig());
  // The store's address is copied into the callback, so it stays valid after `market` has gone out
  // of scope. An empty address opens nothing, but the user's answer still reaches `AppMaster`.
  auto answer = [store = market.url](MsgID id) {
    if (id == MsgID::Ok && !store.empty()) Platform::Inst().OpenUrl(store);
    AppMaster::OnUpdateVersion(id);
  };
  MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = market.mustUpdateMessage, .onMsg = answer});
}

void LoginStateCDNCheck::Enter() {
  constexpr StringId kCheckingNews{999022};
  sceneUI().UpdateStateMsg(kCheckingNews);
  if (Config::isPatchMode || AppConfig::hasChosenContentRoot()) return sceneMgr.Start(AsyncLoadConfig());
  // `&&` stops at the first file that can't be read, and the files after it keep the values they
  // had.
  loadComplete = LoadBuiltIn(Kind::MarketConfigJson, "market_config") &&
                 LoadBuiltIn(Kind::ServerConfigJson, "server_config") && LoadBuiltIn(Kind::AppConfigJson, "app_config");
  Finish();
}

void LoginStateCDNCheck::SetJson(Kind type, std::string_view json) {
  switch (type) {
    case Kind::WhiteListJson:
      whiteList = WhiteListJson::Parse(json);
      break;
    case Kind::MarketConfigJson:
      marketConfig = MarketConfigJson::Parse(json).GetMarketConfig(BuildConfig::buildMarket());
      break;
    case Kind::ServerConfigJson: {
      auto servers = ServerConfigJson::Parse(json);
      // The file itself names which of its servers applies.
      serverConfig = servers.GetConfig(servers.selected_config);
      break;
    }
    case Kind::AppConfigJson:
      appConfig = AppConfigJson::Parse(json);
      break;
    case Kind::ADTestConfigJson:
      adTestConfig = ADTestConfigJson::Parse(json);
      break;
  }
}

Routine LoginStateCDNCheck::AsyncLoadConfig() {
  // Starts as true; a required file that fails turns it false for good, but the remaining files
  // are still fetched.
  loadComplete = true;
  // Must come first, because the address functions below throw while the root is empty.
  URL::SetRootURL(AppConfig::contentRoot());
  co_await AsyncLoadJson(Kind::WhiteListJson, URL::whiteListURL());
  co_await AsyncLoadJson(Kind::MarketConfigJson, URL::marketConfigURL());
  co_await AsyncLoadJson(Kind::ServerConfigJson, URL::serverConfigURL());
  co_await AsyncLoadJson(Kind::AppConfigJson, URL::appConfigURL());
  co_await AsyncLoadJson(Kind::ADTestConfigJson, URL::adTestConfigURL());
  Finish();
}

Routine LoginStateCDNCheck::AsyncLoadJson(Kind type, std::string url) {
  // The random number keeps caches from answering in the server's place.
  HttpRequest request({.url = Format("{0}?{1}", url, Random::Int(10000000, 99999999)), .timeoutSeconds = 10});
  while (!request.Poll()) co_await NextFrame{};
  if (!request.succeeded()) Log::Warning("[CDN] Error : {0}", request.failure());
  // After a failed request nothing is parsed, so the value from an earlier login stays in place.
  bool isRead = request.succeeded() && Guarded(url, [&] { SetJson(type, request.body()); });
  // The login goes on without the whitelist, because nothing uses it.
  loadComplete &= isRead || type == Kind::WhiteListJson;
}

bool LoginStateCDNCheck::LoadBuiltIn(Kind type, std::string_view name) {
  Ptr<TextAsset> file = Resources::Load<TextAsset>(name);
  if (file && Guarded(name, [&] { SetJson(type, file->text); })) return true;
  Log::Error("[LOCAL RESOURCE] Error : Failed to {0}.json", name);
  return false;
}

// Returns false if the login must stop for an update. Both `marketConfig` and `serverConfig` must
// hold a value, which `Finish` checks before the call.
bool LoginStateCDNCheck::ConfigrationSetting() {
  if (marketConfig->RequiresUpdateOf(BuildConfig::VersionName())) {
    sceneUI().UpdateStateMsg(marketConfig->mustUpdateMessage);
    DemandUpdate();
    return false;
  }
  NetworkManager::Inst().UpdateAddress(SERVER_TYPE::GSERVER, serverConfig->serverAddress, serverConfig->port());
  return true;
}

void LoginStateCDNCheck::Finish() {
  bool mayGoOn = false;
  // `marketConfig` and `serverConfig` outlive the scene, so old values can pass this check even if
  // today's files failed. `loadComplete` catches that case below.
  if (!marketConfig || !serverConfig || !appConfig) return Fail();
  if (!Guarded("configuration", [&] { mayGoOn = ConfigrationSetting(); })) return Fail();
  if (!mayGoOn) return;
  // Looked at only after the version check, so the user of an outdated version is told to update
  // even when another file couldn't be loaded.
  if (!loadComplete) return Fail();
  // Patch mode goes to `VaspInit` even without the publisher's platform; that state then passes
  // straight on to `ServerConnect`.
  ChangeState(Config::isPatchMode || VaspManager::isVasp() ? LoginSceneSeq::VaspInit : LoginSceneSeq::ServerConnect);
}
