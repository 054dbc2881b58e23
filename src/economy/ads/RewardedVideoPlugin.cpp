/*
 * Creates a single component on an object that outlives scene changes, and forwards calls to it.
 * `InitPlugin` comes first, then `Initialize`, then `ShowRV`.
 */
#include "economy/ads/RewardedVideoPlugin.h"

#include "economy/ads/RewardedVideoUtility.h"

namespace RewardedVideoPlugin {

void InitPlugin() {
  if (instance) return;
  Ref<Object> object = Object::Create("[RewardedVideo]");
  object->staysAcrossScenes = true;
  instance = object->Add<RewardedVideoUtility>();
}

void Initialize(bool isAdTest, std::vector<std::string> testIDs) {
  if (instance) instance->Initialize(isAdTest, std::move(testIDs));
}

void ShowRV(Callback<> dgADReward, Callback<> dgADRewardCancel, ADCategory adCategory, int param) {
  if (instance) instance->ShowRV(std::move(dgADReward), std::move(dgADRewardCancel), adCategory, param);
}

ADCategory ConvertGoodsType(GoodsCategory category) {
  using enum ADCategory;
  // The position is the number of the goods category, so the order must match `GoodsCategory`: 0
  // gives `Hot`, 6 gives `Charge`, and 7 is outside and gives `None`.
  constexpr std::array byGoodsCategory{Hot, Item, DraftPack, Coupon, Uniform, Mileage, Charge};
  return HasIndex(byGoodsCategory, category) ? At(byGoodsCategory, category) : None;
}

}  // namespace RewardedVideoPlugin
