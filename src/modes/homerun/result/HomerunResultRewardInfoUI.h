#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class Picture;

/// The reward for the score, and beside it all that the server has paid in addition.
class HomerunResultRewardInfoUI : public UIBase {
 public:
  /// Returns what `paid` contains in addition to the base reward.
  static std::vector<ItemUnit> BonusOf(ItemUnit base, std::vector<ItemUnit> paid);

  void Describe(Fields& f) override;
  void ApplyRewardInfo(ItemUnit base, const std::vector<ItemUnit>& paid);

 private:
  Ref<Label> label_BaseReward, label_BonusReward;
  /// The icon of the first item that each label names.
  Ref<Picture> texture_Base, texture_Bonus;
};
