#include "platform/device/Analytics.h"

#include "app/frame/AppConfig.h"
#include "app/frame/Config.h"
#include "app/helpers/Debug.h"
#include "engine/services/Http.h"
#include "engine/services/Json.h"
#include "engine/services/Platform.h"

namespace Brackwood::Analytics {
namespace {

constexpr float kPatienceSeconds = 3;

std::string mClientIP, mClientCountry;

std::string OrUnknown(const std::string& text) { return text.empty() ? "unknown" : text; }

void TakeAnswer(const std::string& text) {
  Json answer = ParseJson(text);
  auto ip = JsonString(answer, "ip"), country = JsonString(answer, "country");
  if (!ip || !country) throw GameError("the answer lacks the address or the country");
  mClientIP = *ip;
  mClientCountry = *country;
  Debug::LogWarningFormat("[VaspManager - Analytics] Client IP : {0}, Country : {1}", mClientIP, mClientCountry);
}

}  // namespace

std::string DeviceName() { return OrUnknown(Platform::Inst().deviceName); }
std::string DeviceModel() { return OrUnknown(Platform::Inst().deviceModel); }
std::string DeviceID() { return OrUnknown(Platform::Inst().deviceId); }
const std::string& ClientIP() { return mClientIP; }
const std::string& ClientCountry() { return mClientCountry; }

Routine GetClientIP() {
  mClientIP.clear();
  if (!Config::isQSL() || AppConfig::serviceHost.empty()) co_return;

  HttpRequest request(
      {.url = AppConfig::serviceHost + "/api/ip_country.php", .timeoutSeconds = kPatienceSeconds, .maxBytes = 4096});
  double deadline = Time::game + kPatienceSeconds;
  while (Time::game <= deadline && !request.Poll()) co_await NextFrame{};
  if (request.succeeded() && !request.body().empty())
    Guarded("IP-to-country look-up", [&] { TakeAnswer(request.body()); });
}

}  // namespace Brackwood::Analytics
