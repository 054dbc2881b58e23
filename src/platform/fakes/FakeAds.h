#pragma once

#include "platform/sdk/Ads.h"

/// A fake advert network with one advert, which runs for some seconds and can be left at any time.
class FakeAds : public Sdk::Ads {
 public:
  static constexpr float kLength = 5;

  void Initialize(const std::string& appId, Callback<> onComplete) override;
  void SetConsent(bool) override {}
  void SetTestDevices(const std::vector<std::string>&) override {}
  std::shared_ptr<Sdk::RewardedAd> CreateRewardedAd(const std::string& adUnitId,
                                                    Sdk::RewardedAd::Events events) override;
};
