/*
 * Takes a rewarded video from loading to the final report. `Initialize` resets the state and
 * starts the advertising service, whose callback loads the videos. `ShowRV` stores the callbacks
 * and category of the view and shows a loaded video. The video's events return through
 * `OnMainThread`, and `OnClosed` decides by `isReward` which callback runs. These members describe
 * a single view, so a new `ShowRV` overwrites the previous one.
 */
#include "economy/ads/RewardedVideoUtility.h"

#include "app/frame/ConfigJson.h"
#include "economy/ads/AdMessages.h"
#include "engine/scene/World.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace {

/// A handler that any thread may call and copy: it touches the callback only on the main thread.
auto OnMainThread(Callback<> callback) {
  // Copying the handler copies only the shared pointer, whose count is atomic, and not the
  // callback. The `auto...` accepts and drops whatever arguments an event brings.
  return [shared = std::make_shared<Callback<>>(std::move(callback))](auto...) {
    World::Inst().Post([shared] { (*shared)(); });
  };
}

}  // namespace

void RewardedVideoUtility::Initialize(bool adTest, std::vector<std::string> ids) {
  // Must come first, as it clears the test settings that the next lines fill.
  InitVariable();
  isAdTest = adTest;
  testIDs = std::move(ids);
  InitRewardedVideo();
}

void RewardedVideoUtility::InitVariable() {
  isReward = isAdTest = false;
  testIDs.clear();
  dgADReward = dgADRewardCancel = nullptr;
  rewardedAd = extraRewardedAd = nullptr;
}

void RewardedVideoUtility::InitRewardedVideo() {
  if (Sdk::ads) Sdk::ads->Initialize(appId, {this, &RewardedVideoUtility::LoadAD});
}

void RewardedVideoUtility::LoadAD() {
  if (!Sdk::ads) return;
  for (auto* video : {&rewardedAd, &extraRewardedAd}) {
    // A video that is still loading is left alone, so repeated calls don't start a second load.
    if (!*video || !((*video)->IsLoaded() || (*video)->IsLoading())) *video = ReloadAd();
  }
}

std::shared_ptr<Sdk::RewardedAd> RewardedVideoUtility::ReloadAd() {
  Sdk::RewardedAd::Events events;
  // A failed load is only logged; a later `LoadAD` replaces the video.
  events.failedToLoad = [](std::string error) { Log::Warning("An advert failed to load: {0}", error); };
  events.failedToShow = [fail = OnMainThread(LoadFail)](std::string error) {
    Log::Warning("An advert failed to show: {0}", error);
    fail();
  };
  // Only notes the reward. The caller hears of it in `OnClosed`, once the video is gone.
  events.earnedReward = OnMainThread({this, [this] { isReward = true; }});
  events.closed = OnMainThread({this, &RewardedVideoUtility::OnClosed});

  auto video = Sdk::ads->CreateRewardedAd(adUnitId, std::move(events));
  // Consent and test devices are set before `Load`, so that they are in place when the advert is
  // requested.
  Sdk::ads->SetConsent(hasUserConsent);
  if (isAdTest) Sdk::ads->SetTestDevices(testIDs);
  video->Load();
  return video;
}

void RewardedVideoUtility::ShowRV(Callback<> onReward, Callback<> onCancel, ADCategory category, int parameter) {
  // A missing configuration counts as adverts switched off. This returns before anything is
  // stored, so neither callback runs.
  if (const auto& switches = Brackwood::Service::Patch::appConfig; !switches || !switches->activeAD) return LoadFail();
  adCategory = category;
  param = parameter;
  Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Start, adCategory, param);
  dgADReward = std::move(onReward);
  dgADRewardCancel = onCancel ? std::move(onCancel) : CancelRV;
  // Forgets a reward left from an earlier view, which would otherwise pay for this one even if the
  // user broke it off.
  isReward = false;

  if (isRewardLoaded()) {
    rewardedAd->Show();
  } else if (isExtraRewardLoaded()) {
    extraRewardedAd->Show();
  } else {
    LoadFail();
  }
  LoadAD();
}

void RewardedVideoUtility::OnClosed() {
  LoadAD();
  // Clears the callbacks first, so that a second report of the same close can't reward the user again.
  Callback<> onReward = std::exchange(dgADReward, nullptr), onCancel = std::exchange(dgADRewardCancel, nullptr);
  // Reads and clears the flag in one step, so that one earned reward counts for one close.
  if (!std::exchange(isReward, false)) return onCancel();
  // For scouting and the shop's free goods, which are the categories up to `Mileage`, the caller reports the completed
  // view itself.
  if (adCategory > ADCategory::Mileage) Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Complete, adCategory, param);
  onReward();
}

void RewardedVideoUtility::CancelRV() {
  constexpr StringId kWatchToTheEnd{936592};
  MessageBoxUI::Open({.msg = kWatchToTheEnd});
}

void RewardedVideoUtility::LoadFail() {
  constexpr StringId kNoAdvertReady{938015};
  MessageUI::Active(kNoAdvertReady);
}
