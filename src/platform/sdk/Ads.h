#pragma once

namespace Sdk {

/// One video, loaded once and shown once. Its events may be raised on any thread.
class RewardedAd {
 public:
  struct Events {
    std::function<void()> loaded, opening, closed;
    std::function<void(std::string error)> failedToLoad, failedToShow;
    std::function<void(std::string type, double amount)> earnedReward;
  };

  virtual ~RewardedAd() = default;

  virtual void Load() = 0;
  virtual bool IsLoading() const = 0;
  virtual bool IsLoaded() const = 0;
  virtual void Show() = 0;
};

/// A service that gets its adverts from several networks.
class Ads {
 public:
  virtual ~Ads() = default;

  virtual void Initialize(const std::string& appId, Callback<> onComplete) = 0;
  /// Tells each of the networks whether the user agrees to personalised adverts.
  virtual void SetConsent(bool isGranted) = 0;
  virtual void SetTestDevices(const std::vector<std::string>& ids) = 0;
  /// A video that is being shown plays to its end, even if the caller has released it meanwhile.
  virtual std::shared_ptr<RewardedAd> CreateRewardedAd(const std::string& adUnitId, RewardedAd::Events events) = 0;
};

/// Empty on a device without adverts.
inline std::unique_ptr<Ads> ads;

}  // namespace Sdk
