#pragma once

#include "economy/ads/ADTypes.h"
#include "platform/sdk/Ads.h"

/// Keeps two videos loaded, so that one is ready while the other is being replaced. Shows one on request, and tells the
/// server and the caller how it ended.
class RewardedVideoUtility : public Component {
 public:
  /// The publisher's account at the advertising service.
  static inline std::string appId, adUnitId;
  /// Adverts are personalised only once the user has agreed.
  static inline bool hasUserConsent = false;

  void Initialize(bool adTest, std::vector<std::string> ids);
  void InitVariable();
  void InitRewardedVideo();
  /// Makes sure that both videos are loaded or loading.
  void LoadAD();
  void ShowRV(Callback<> onReward, Callback<> onCancel, ADCategory category, int parameter);

  bool isRewardLoaded() const { return rewardedAd && rewardedAd->IsLoaded(); }
  bool isExtraRewardLoaded() const { return extraRewardedAd && extraRewardedAd->IsLoaded(); }

  static void CancelRV();
  static void LoadFail();

 private:
  std::shared_ptr<Sdk::RewardedAd> ReloadAd();
  void OnClosed();

  std::shared_ptr<Sdk::RewardedAd> rewardedAd, extraRewardedAd;
  bool isAdTest = false;
  std::vector<std::string> testIDs;

  // The advert that the user is watching.
  Callback<> dgADReward, dgADRewardCancel;
  bool isReward = false;
  ADCategory adCategory = ADCategory::None;
  int param = -1;
};
