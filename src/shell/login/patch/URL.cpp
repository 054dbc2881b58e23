/*
 * Builds the download addresses from one root, which is stored for the whole program, and from the
 * market's name in lower case. Configuration files come from that root, whereas resources and
 * bundles move to the patch root once a server configuration that names one has been read.
 * Addresses are put together anew on each call, so the same call can give another answer later in
 * the login.
 */
#include "shell/login/patch/URL.h"

#include "shell/login/states/LoginStateCDNCheck.h"

namespace Brackwood::Service::Patch::URL {
namespace {

std::string root;

std::string MarketFile(std::string_view name) {
  return Format("{0}/config/config_256/{1}/{2}", rootURL(), market(), name);
}

std::string PatchRoot() {
  return LoginStateCDNCheck::serverConfig ? LoginStateCDNCheck::serverConfig->patchRootURL : "";
}

}  // namespace

void SetRootURL(std::string url) { root = std::move(url); }

const std::string& rootURL() {
  if (root.empty()) throw GameError("[PATCH] Must need to set Root URL!");
  return root;
}

std::string market() { return ToLower(NameOf(BuildConfig::buildMarket())); }

std::string whiteListURL() { return rootURL() + "/whitelist.json"; }
std::string marketConfigURL() { return rootURL() + "/config/market_config.json"; }
std::string serverConfigURL() { return MarketFile("server_config.json"); }
std::string appConfigURL() { return MarketFile("app_config.json"); }
std::string adTestConfigURL() { return MarketFile("adTest_config.json"); }

std::string resourcesDirURL() {
  return Format("{0}/resource/resource_256/{1}", PatchRoot().empty() ? rootURL() : PatchRoot(), market());
}

std::string resourcesJsonURL() { return resourcesDirURL() + "/resources.json"; }

std::string BundleURL(std::string_view targetDirName, std::string_view bundleName) {
  // With a patch root, bundle `a` in directory `b` ends in `/b/a.abpak`; without one, it ends in
  // `/b/a`.
  return Format("{0}/{1}/{2}{3}", resourcesDirURL(), targetDirName, bundleName, PatchRoot().empty() ? "" : ".abpak");
}

}  // namespace Brackwood::Service::Patch::URL
