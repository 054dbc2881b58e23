/*
 * Decides by language whether the terms are required, reads their address from a small JSON file,
 * and opens them in a way that depends on `Config`.
 */
#include "economy/shop/withdrawal/WithdrawalUI.h"

#include "app/frame/AppConfig.h"
#include "app/frame/Config.h"
#include "app/frame/GameSetting.h"
#include "app/text/TextUtility.h"
#include "engine/services/Http.h"
#include "engine/services/Json.h"
#include "engine/services/Platform.h"
#include "ui/boxes/DeleteBoxUI.h"
#include "ui/boxes/MessageBoxUI.h"

namespace WithdrawalUI {

std::string withdrawalJsonURL() {
  return AppConfig::serviceHost.empty() ? "" : AppConfig::serviceHost + "/withdrawalURL.json";
}

// The coroutine uses `url` after it has been suspended, when the caller's string may be gone, so
// it takes its own copy.
Routine AsyncLoadJson(std::string url) {
  // The random number makes sure that the answer doesn't come from a cache.
  std::string address = Format("{0}?{1}", url, Random::Int(10000000, 99999999));
  Log::Info("[PATCH] json URL : {0}", address);
  HttpRequest request({.url = address, .timeoutSeconds = 10, .maxBytes = 4096});
  while (!request.Poll()) co_await NextFrame{};
  // A failed request ends here; an answer without a text under "url" changes nothing either.
  if (!request.succeeded()) co_return;
  Guarded(url, [&] {
    if (auto notice = JsonString(ParseJson(request.body()), "url")) withdrawalURL = WithdrawalURL{*notice};
  });
}

bool isRequired() {
  return GameSetting::Language == GameSetting::LANGUAGE::KOR || GameSetting::Language == GameSetting::LANGUAGE::JPN;
}

void Open() {
  constexpr StringId kNoticePage{991069};
  // This branch shows the text whatever the language, while the other one opens a web page only
  // where the terms are required.
  if (Config::isRJV()) {
    MessageBoxUI::Open({.msg = Manage::Utility::GetWithdrawalText()});
  } else if (Config::isQSL() && isRequired()) {
    Platform::Inst().OpenUrl(Text(kNoticePage).str());
  }
}

}  // namespace WithdrawalUI
