#include "app/frame/ConfigJson.h"

#include "engine/services/Json.h"

namespace Brackwood::Service::Patch {
namespace {

Json ParseObject(std::string_view text) {
  Json json = ParseJson(text);
  if (json.is_null()) throw GameError("[ConfigData] jsonClass is Null!");
  return json;
}

std::string TextOf(const Json& json, std::string_view key) { return JsonString(json, key).value_or(""); }
bool FlagOf(const Json& json, std::string_view key) { return JsonBool(json, key).value_or(false); }

template <class ReadOne>
auto ListOf(const Json& json, std::string_view key, ReadOne readOne) {
  std::vector<decltype(readOne(json))> list;
  if (const Json* items = JsonArray(json, key)) std::ranges::transform(*items, std::back_inserter(list), readOne);
  return list;
}

std::vector<std::string> TextsOf(const Json& json, std::string_view key) {
  return ListOf(json, key, [](const Json& item) { return item.get<std::string>(); });
}

/// The version's numbers without trailing zeros, so that "2.0" equals "2.0.0".
std::vector<int> VersionNumbers(std::string_view version) {
  std::vector<int> numbers;
  for (std::string_view part : SplitViews(version, '.')) numbers.push_back(ParseInt(part));
  while (!numbers.empty() && numbers.back() == 0) numbers.pop_back();
  return numbers;
}

}  // namespace

WhiteListJson WhiteListJson::Parse(std::string_view text) {
  Json json = ParseObject(text);
  WhiteListJson list{TextsOf(json, "lstPID")};
  for (const std::string& id : Split(TextOf(json, "maintenanceSkipPID"), ',')) {
    if (!id.empty() && !Contains(list.lstPID, id)) list.lstPID.push_back(id);
  }
  return list;
}

MarketConfigJson MarketConfigJson::Parse(std::string_view text) {
  return {ListOf(ParseObject(text), "market_config_list", [](const Json& item) {
    return MarketConfig{TextOf(item, "buildMarket"), TextOf(item, "url"), TextOf(item, "mustUpdate"),
                        TextOf(item, "mustUpdateMessage")};
  })};
}

std::optional<MarketConfigJson::MarketConfig> MarketConfigJson::GetMarketConfig(BuildMarket market) const {
  auto* entry = FindIf(market_config_list, [&](const auto& config) { return config.buildMarket == NameOf(market); });
  return entry ? std::optional(*entry) : std::nullopt;
}

bool MarketConfigJson::MarketConfig::RequiresUpdateOf(std::string_view version) const {
  return !mustUpdate.empty() && VersionNumbers(version) <= VersionNumbers(mustUpdate);
}

ServerConfigJson ServerConfigJson::Parse(std::string_view text) {
  Json json = ParseObject(text);
  auto readServer = [](const Json& item) {
    return ServerConfig{.type = TextOf(item, "type"),
                        .zone = TextOf(item, "zone"),
                        .serverAddress = TextOf(item, "serverAddress"),
                        .serverPort = TextOf(item, "serverPort"),
                        .serverID = TextOf(item, "serverID"),
                        .maintenanceMessage = TextOf(item, "maintenanceMessage"),
                        .patchRootURL = TextOf(item, "patchRootURL"),
                        .useLog = FlagOf(item, "useLog"),
                        .maintenance = FlagOf(item, "maintenance"),
                        .inReview = FlagOf(item, "inReview")};
  };
  return {TextOf(json, "selected_config"), ListOf(json, "config_list", readServer)};
}

std::optional<ServerConfigJson::ServerConfig> ServerConfigJson::GetConfig(std::string_view serverType) const {
  std::optional<ServerConfig> last;
  for (const ServerConfig& config : config_list) {
    if (config.type == serverType) last = config;
  }
  return last;
}

uint16_t ServerConfigJson::ServerConfig::port() const {
  int number = ParseInt(serverPort);
  if (!std::in_range<uint16_t>(number)) throw GameError("no such port: " + serverPort);
  return number;
}

AppConfigJson AppConfigJson::Parse(std::string_view text) {
  Json json = ParseObject(text);
  return {FlagOf(json, "notice"),    FlagOf(json, "promotion"),   FlagOf(json, "pvpSimulation"),
          FlagOf(json, "pvpAction"), FlagOf(json, "pvpFriendly"), FlagOf(json, "transferMarket"),
          FlagOf(json, "club"),      FlagOf(json, "KRWTax"),      FlagOf(json, "activeAD")};
}

ADTestConfigJson ADTestConfigJson::Parse(std::string_view text) {
  Json json = ParseObject(text);
  return {FlagOf(json, "isAdTest"), TextsOf(json, "adTestIDs_AOS"), TextsOf(json, "adTestIDs_IOS")};
}

}  // namespace Brackwood::Service::Patch
