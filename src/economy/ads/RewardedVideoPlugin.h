#pragma once

#include "economy/ads/ADTypes.h"
#include "economy/shop/GoodsTypes.h"

class RewardedVideoUtility;

/// How screens play an advert for a reward. Until `InitPlugin` has been called, these do nothing.
namespace RewardedVideoPlugin {

inline Ref<RewardedVideoUtility> instance;

void InitPlugin();
void Initialize(bool isAdTest, std::vector<std::string> testIDs);
/// Plays a video, if one is ready. After it has closed, calls `dgADReward` if the user has watched it to the end,
/// otherwise `dgADRewardCancel`. If `dgADRewardCancel` is empty, a box asks the user to watch adverts to the end.
void ShowRV(Callback<> dgADReward, Callback<> dgADRewardCancel, ADCategory adCategory, int param = -1);
ADCategory ConvertGoodsType(GoodsCategory category);

}  // namespace RewardedVideoPlugin
