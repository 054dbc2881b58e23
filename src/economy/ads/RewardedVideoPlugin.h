#pragma once

#include "economy/ads/ADTypes.h"
#include "economy/shop/GoodsTypes.h"

class RewardedVideoUtility;

/// How screens play an advert for a reward. Before `InitPlugin` nothing happens.
namespace RewardedVideoPlugin {

inline Ref<RewardedVideoUtility> instance;

void InitPlugin();
void Initialize(bool isAdTest, std::vector<std::string> testIDs);
/// Calls at most one of the callbacks, after the video has closed. Without `dgADRewardCancel`, a box tells the user to
/// watch adverts to the end.
void ShowRV(Callback<> dgADReward, Callback<> dgADRewardCancel, ADCategory adCategory, int param = -1);
ADCategory ConvertGoodsType(GoodsCategory category);

}  // namespace RewardedVideoPlugin
